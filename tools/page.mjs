// Lets the page show drawings of the sheets before anything is loaded: what a <use href="bathroom.svg#_106"> of index.html names
// is written into the page itself.
import { sheets } from './art/latest.mjs';
import { readSheets } from './art/reader.mjs';

/** The ids of the joined sheets, `bathroom#_106`, in a form that every browser takes in a reference. */
const plain = (markup) => markup.replace(/(id="|href="#|url\(#)([\w-]+)#/g, '$1$2-');

export const pageArt = () => ({
  name: 'page-art',
  transformIndexHtml: {
    order: 'pre',
    handler(html) {
      const page = html.replace(/href="([\w-]+)\.svg#/g, 'href="#$1#');
      if (page === html) return html;
      const { parts } = readSheets(sheets);
      const drawings = new Map();
      const gather = (markup) => {
        for (const [, id] of markup.matchAll(/(?:href="#|url\(#)([\w-]+#[^")]+)/g)) {
          if (drawings.has(id)) continue;
          if (!parts.has(id)) throw new Error(`index.html shows ${id}, which no sheet has`);
          drawings.set(id, parts.get(id).replace(/<title>.*?<\/title>|\n/gs, ''));
          gather(drawings.get(id));
        }
      };
      gather(page);
      // Not `display: none`, with which some browsers lose the gradients.
      const defs = `<svg width="0" height="0" style="position:absolute" aria-hidden="true"><defs>${[...drawings.values()].join('')}</defs></svg>`;
      return plain(page.replace('<body>', `<body>\n    ${defs}`));
    },
  },
});

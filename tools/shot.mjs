// Writes a PNG of clips: npm run shot -- [--out FILE] [--zoom N] [--wide N] NAME[:label or frame][+ticks] …
// NAME:0-40/5 shows every fifth frame from 0 to 40, played through. A red dot marks each clip's origin.
import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { withPage } from './serve.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    out: { type: 'string', default: 'build/shot.png' },
    zoom: { type: 'string', default: '1' },
    wide: { type: 'string', default: '1400' },
  },
});

const stills = positionals.flatMap((word) => {
  const [, name, at = '0', ticks = '0'] = /^(.+?)(?::(.+?))?(?:\+(\d+))?$/.exec(word);
  const range = /^(\d+)-(\d+)(?:\/(\d+))?$/.exec(at);
  if (!range) return [{ name, frame: /^\d+$/.test(at) ? Number(at) : at, ticks: Number(ticks) }];
  const [from, to, step] = [range[1], range[2], range[3] ?? 1].map(Number);
  return Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => ({ name, frame: 0, ticks: from + i * step }));
});
if (!stills.length) {
  console.error('usage: npm run shot -- NAME[:label or frame][+ticks] …');
  process.exit(2);
}

await withPage('tools/clips/shot.html', {}, async (page) => {
  const url = await page.evaluate(
    async ([stills, zoom, wide]) => {
      return (await window.contactSheet(stills, zoom, wide)).toDataURL();
    },
    [stills, Number(values.zoom), Number(values.wide)],
  );
  writeFileSync(values.out, Buffer.from(url.split(',')[1], 'base64'));
  console.log(values.out);
}).catch(({ message }) => {
  // Without the way through the page's code.
  console.error(message.split('\n')[0]);
  process.exitCode = 1;
});

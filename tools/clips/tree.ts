// The children of a clip as a tree that unfolds: their names, symbols and frames.
import { Clip } from '../../src/engine/clip';
import { PicturePart } from '../../src/engine/leaf';
import type { Part } from '../../src/engine/part';

const kind = (part: Part): string =>
  part instanceof PicturePart ? part.form.picture : part.constructor.name.replace('Part', '').toLowerCase();

function line(tag: string, part: Part, name: string | undefined, point: (part?: Part) => void): HTMLElement {
  const element = document.createElement(tag);
  if (name) element.append(Object.assign(document.createElement('b'), { textContent: name }), ' ');
  if (part instanceof Clip && part.symbol) {
    element.append(Object.assign(document.createElement('a'), { textContent: part.symbol, href: `#${part.symbol}` }));
  } else element.append(part instanceof Clip ? 'group' : kind(part));
  if (part instanceof Clip && part.totalFrames > 1) {
    element.append(Object.assign(document.createElement('i'), { textContent: ` ${part.currentFrame}/${part.totalFrames - 1}` }));
  }
  element.addEventListener('pointerenter', () => point(part));
  element.addEventListener('pointerleave', () => point());
  return element;
}

/** `unfolded` keeps which branches are open from one drawing of the tree to the next. */
export function tree(clip: Clip, unfolded: Set<string>, point: (part?: Part) => void, path = ''): HTMLElement[] {
  const names = new Map(clip.childNames.map((name) => [clip.child<Part>(name), name]));
  return [...clip.display].reverse().map((part, i) => {
    const name = names.get(part);
    if (!(part instanceof Clip) || !part.display.length) return line('p', part, name, point);
    const here = `${path}/${i}`;
    const branch = document.createElement('details');
    branch.open = unfolded.has(here);
    branch.append(line('summary', part, name, point));
    if (branch.open) branch.append(...tree(part, unfolded, point, here));
    branch.addEventListener('toggle', () => {
      if (branch.open === unfolded.has(here)) return;
      if (branch.open) {
        unfolded.add(here);
        branch.append(...tree(part, unfolded, point, here));
      } else {
        unfolded.delete(here);
        while (branch.children.length > 1) branch.lastChild!.remove();
      }
    });
    return branch;
  });
}

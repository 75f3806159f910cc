// The symbols by name, and the one place where instances of them are made.
import { Clip } from './clip';
import { DrawingPart, LetteringPart, PicturePart } from './leaf';
import type { Part } from './part';
import type { ClipForm, SymbolForm, Symbols } from './symbol';

const symbols = new Map<string, SymbolForm>();
const missed = new Set<string>();

/** Adds symbols to the library; a name that is taken is a mistake of the one who adds it. */
export function define(added: Symbols): void {
  for (const [name, form] of Object.entries(added)) {
    if (symbols.has(name)) throw new Error(`The symbol "${name}" is defined twice`);
    symbols.set(name, form);
  }
}

export const symbolForm = (name: string): SymbolForm | undefined => symbols.get(name);
export const symbolNames = (): string[] => [...symbols.keys()];

/** An instance of a clip by its symbol's name, or of a form that the library lacks. */
export function create(name: string | ClipForm): Clip {
  if (typeof name !== 'string') return new Clip(name);
  const form = symbols.get(name);
  if (!form) throw new Error(`There is no symbol "${name}"`);
  return 'layers' in form ? new Clip(form, name) : new Clip({ layers: [{ show: name }], frames: 1 }, name);
}

/** What a layer shows. A name that the library lacks shows nothing, so that one missing drawing never stops a level. */
export function make(show: string | SymbolForm): Part {
  const form = typeof show === 'string' ? symbols.get(show) : show;
  const name = typeof show === 'string' ? show : '';
  if (!form) {
    if (!missed.has(name)) console.error(`There is no symbol "${name}"`);
    missed.add(name);
    return new Clip({ layers: [] }, name);
  }
  if ('layers' in form) return new Clip(form, name);
  if ('picture' in form) return new PicturePart(form);
  return 'shapes' in form ? new DrawingPart(form) : new LetteringPart(form);
}

// Every symbol of the game, room by room.
import { define, symbolForm } from '../engine/library';
import type { Symbols } from '../engine/symbol';
import { pictures, veils } from './art';
import { catalogue } from './catalogue';
import { classmates } from './classmates';
import { dog } from './dog';
import { drawnClips } from './drawn';
import { hints } from './hints';
import { mom } from './mom';
import { scenes } from './scenes';
import { screens } from './screens';
import { tamsy } from './tamsy';
import { teacher } from './teacher';
import { twins } from './twins';

/**
 * Fills the symbol library as soon as this module is loaded. Pictures and veils go in first, then
 * the written clips, then the drawn ones, and last the twins. The order matters, because the last
 * two steps ask `symbolForm` what is already there.
 */
const images: Symbols = {
  ...Object.fromEntries(Object.entries(pictures).map(([picture, bounds]) => [picture, { picture, bounds }])),
  ...Object.fromEntries(Object.entries(veils).map(([veil, shape]) => [veil, { shapes: [shape] }])),
};

for (const symbols of [images, ...catalogue, ...screens, ...scenes, ...hints, ...tamsy, ...mom, ...dog, ...classmates, ...teacher])
  define(symbols);
define(drawnClips((name) => twins.has(name) || symbolForm(name) !== undefined));
// A twin gets its model's form only if it has none of its own; a model still unknown at this point
// is passed over.
for (const [twin, model] of twins) {
  const form = symbolForm(model);
  if (form && !symbolForm(twin)) define({ [twin]: form });
}

// Level 2: her figure in the tub in each mood: with her soapy doll, out of her frills, and wet.
import type { Layer, Symbols } from '../../../engine/symbol';
import { single } from '../../../engine/symbol';
import { move } from '../../motion';
import { pose } from '../../pose';
import { rest } from '../../scripts';
import type { Look } from '../body';
import { body, NECK } from '../body';
import { crying } from '../figures';
import { moods } from '../moods';

const { normal, watch, tense, sob } = moods;

/** Her plain swimsuit, still dry. */
const dry = (mood: Look): Layer[] => body('bodyBabyhappysitOPHcopy8', { ...mood, head: 'Babyface1pony_1' });

const spots = pose('wet-heroine').filter(({ name }) => /^mc[234]$/.test(name ?? ''));

/** Wet to the tips of her hair; the drops go along with her head. */
export const wet = (look: Look, drops = 'water1'): Layer[] => [
  ...body('bodyBabyhappysitOPHcopy8', look),
  ...spots,
  ...move([{ show: drops, name: 'mc1' }], NECK, look.motion?.head ?? {}),
];

const BODIES: { readonly [clip: string]: Layer[] } = {
  bodyBabycrysitnecklacecopy: body('tub-crowned', crying),

  bodyBabyhappysitOPHcopy4: dry(watch),
  bodyBabywatchtensesitOPHcopy3: dry(tense),
  bodyBabysobbingsitOPHcopy3: dry(sob),

  bodyBabyhappysitOPHcopy8: wet(normal),
  bodyBabyhappysitOPHcopy9: wet(watch),
  bodyBabywatchtensesitOPHcopy4: wet(tense),
  bodyBabysobbingsitOPHcopy4: wet(sob),
  bodyBabycrysitOPHcopy4: wet(crying),
  // No soap in her eyes
  bodyBabyhappysitOPHcopy7: wet({ ...normal, eyes: ['ahead', single(7)] }, 'water1copyddd'),
  bodyBabylaughsitOPHcopy6: wet(moods.laugh),
};

/** Out of her frills she pops up, and stays up. */
const rising: Layer = {
  show: { layers: [{ show: { layers: dry(normal) }, motion: { 0: { y: 32 }, 7: { y: -7 }, 12: { y: 0 } } }], scripts: { 12: rest } },
};

export const bodies: Symbols = {
  ...Object.fromEntries(Object.entries(BODIES).map(([clip, layers]) => [clip, { layers }])),
  bodyBabynormalsitOPHcopy2: { layers: [rising], frames: 25 },
};

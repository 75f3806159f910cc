// What Tamsy thinks of in level 2: the second bath.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { single } from '../../engine/symbol';
import type { Pivot } from '../motion';
import { move, there, towards } from '../motion';
import { pose } from '../pose';
import { bubble, thoughts } from './bubble';
import { balloonBursts, carried, tapped } from './pictures';

/** Where the water comes from when the hand shower is tapped. */
const SHOWER_HEAD: Pivot = [-16, -48];

/**
 * Held on frame 0 although `handcursor` runs for 4 frames; the circling comes from `rubbing`
 * alone.
 */
const HAND: Layer = { show: 'handcursor', play: single(0) };

/** Rubs in circles, with the hand on top. */
function rubbing(frames: number, wide: number, high: number, ...things: Layer[]): ClipForm {
  // Nine stops, 45 degrees apart: the last, at 360, falls on the first, so the circle closes
  // without a jump when the clip starts over.
  const circle = Array.from({ length: 9 }, (_, i) => {
    const { x, y } = towards(i * 45, 1);
    // Spreads the stops from frame 0 to `frames - 1`: with 16 frames they land on 0, 2, 4, 6, 8,
    // 9, 11, 13 and 15. With fewer than 9 frames two stops would round to the same key, and
    // `Object.fromEntries` would keep just the later one.
    return [Math.round((i * (frames - 1)) / 8), { x: x * wide, y: y * high }] as const;
  });
  return { layers: move([...things, HAND], [0, 0], Object.fromEntries(circle) as ByFrame<Stop>), frames };
}

/** What she is washed and dried with in the pictures of rubbing: lather, soap bubbles, drops. */
const wet: { readonly [show: string]: ClipForm } = {
  _167: { layers: [{ show: '_167', motion: there(14, { scaleX: 1.25, scaleY: 1.25 }) }] },
  _169: { layers: [{ show: '_169', motion: { 0: { y: 12, alpha: 0 }, 12: { alpha: 1 }, 26: { alpha: 1 }, 36: { y: -14, alpha: 0 } } }] },
  _102: {
    layers: [{ show: '_102', motion: { 0: { y: -8, alpha: 0, ease: -0.5 }, 8: { alpha: 1 }, 20: { alpha: 1 }, 26: { y: 14, alpha: 0 } } }],
  },
};
/**
 * A layer whose symbol is listed in `wet` shows the moving clip instead, while its own place and
 * scale in the pose stay as they are. Other layers pass through unchanged.
 */
const rubbed = (id: string): ClipForm => ({
  layers: pose(id).map((layer) => ({ ...layer, show: wet[layer.show as string] ?? layer.show })),
});

/**
 * The strings tie the entries together: the bubble names the thoughts clip below, and `rub_soap`
 * names `Symbol48_1`, so a renamed key must change in both places. `balloonBursts` repeats after
 * 36 frames, where the other tapped pictures take 84.
 */
export const level2: Symbols = {
  hinttamsyste02: bubble('hint-bubble-large', 'hint01thinkingtamsys02', 'actHintH'),

  handcursor: { layers: [{ show: 'thought-hand' }], frames: 4 },
  // The rubbing hand: bare, with the towel, with the soap.
  fdfgrrt32copy3few: rubbing(25, 24, 7),
  fdfgrrt32copy2: rubbing(16, 14, 9, { show: '_179', name: 'Dtowel1', scaleX: 0.5, scaleY: 0.5 }),
  fdfgrrt32copy: rubbing(19, 17, 11, { show: 'zezodarizevidizu2_1', scaleX: 0.6, scaleY: 0.6 }),
  zezodarizevidizu2_1: { layers: [{ show: '_69' }] },

  Symbol25: rubbed('thought-2-rub_shampoo'),
  Symbol48_1: rubbed('thought-2-rub_soap'),
  Symbol91: rubbed('thought-2-rub_soap1'),
  Symbol95: rubbed('thought-2-rub_towel1'),

  hint01thinkingtamsys02: thoughts(34, {
    '': 'Symbol3',
    'h_shower1 h_shower2': tapped('thought-2-h_shower', {}, SHOWER_HEAD),
    h_Dsoap: carried('thought-2-h_Dsoap'),
    'h_Dsoap1 h_Dsoap2': carried('thought-2-h_Dsoap1'),
    h_Dsponge: carried('thought-2-h_Dsponge'),
    h_Ddoll: carried('thought-2-h_Ddoll'),
    h_Ddoll1: carried('thought-2-h_Ddoll1'),
    h_Dcrown: carried('thought-2-h_Dcrown'),
    h_Ddress: carried('thought-2-h_Ddress'),
    'h_headS1 h_headS2 h_headS3 h_headS4': tapped('thought-2-h_headS'),
    'h_headC1 h_headC2 h_headC3 h_headC4': tapped('thought-2-h_headC'),
    h_Dshampoo: carried('thought-2-h_Dshampoo'),
    rub_shampoo: 'Symbol25',
    rub_soap: 'Symbol48_1',
    rub_soap1: 'Symbol91',
    h_baby1: carried('thought-2-h_baby1'),
    h_Dtowel1: carried('thought-2-h_Dtowel1'),
    h_Dtowel2: carried('thought-2-h_Dtowel2'),
    rub_towel1: 'Symbol95',
    h_baby2: tapped('thought-2-h_baby2'),
    h_baby4: balloonBursts(),
    h_Drobe: carried('thought-2-h_Drobe'),
    h_Dgift: carried('thought-2-h_Dgift'),
  }),
};

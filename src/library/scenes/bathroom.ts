// The props of the bathroom that move. The still ones are clips of the sheets as they are.
import type { ByFrame, ClipForm, Script, Stop, Symbols } from '../../engine/symbol';
import { free, off, synched } from '../../engine/symbol';
import { cues } from '../../story/cues';
import { floating } from '../catalogue/clips';
import { during, move, there } from '../motion';
import { glide, pose } from '../pose';

const rest: Script = (clip) => clip.stop();

/** Cloth that hangs from the top of its picture and stirs in the warm air. */
const hanging = (cloth: string, half: number, skewX: number): ClipForm => ({
  layers: [{ show: cloth, motion: there(half, { skewX }) }],
});

const DOOR_OPEN = 16;

/** A flame that never leaps the same way twice in a row; it stands on its wick. */
const flicker: ByFrame<Stop> = {
  0: {},
  4: { scaleX: 0.92, scaleY: 1.14, skewX: -4 },
  8: { scaleX: 1.06, scaleY: 0.92, skewX: 3 },
  13: { scaleX: 0.95, scaleY: 1.08, skewX: 6 },
  17: { scaleX: 1.04, scaleY: 0.96, skewX: -2 },
  22: { scaleX: 0.9, scaleY: 1.18, skewX: 1 },
  27: { scaleX: 1, scaleY: 1, skewX: 0 },
};

export const bathroom: Symbols = {
  'towel-left': hanging('TOWEL__0', 48, 1.6),
  'towel-right': hanging('TOWEL___002', 39, -1.8),
  'hanging-robe': hanging('ffffff', 56, 1.5),

  // Closed, and swinging open.
  dooraswq: {
    layers: [
      { show: { layers: pose('dooraswq') }, play: during(0, 0, free) },
      { show: 'opening-door', play: { 0: off, 1: free } },
    ],
    scripts: { 0: rest },
  },
  'opening-door': { layers: glide({ 0: 'dooraswq', [DOOR_OPEN]: 'dooraswq-1' }), scripts: { [DOOR_OPEN]: rest } },

  // Unlit, being lit, lit.
  candle1: {
    layers: [
      { show: { layers: pose('candle1') }, play: during(0, 0, free) },
      { show: 'candlelight', play: during(1, 1, free) },
      { show: { layers: pose('candle1-2') }, play: { 0: off, 2: free } },
    ],
    scripts: { 0: rest },
  },
  // The star wand touches the wick, the flame grows, and the wand swings away.
  candlelight: {
    layers: [
      ...pose('candle1-2', {
        light1: {
          play: { 0: off, 7: free },
          motion: {
            0: { scaleX: 0.2, scaleY: 0.1 },
            7: { ease: 0.6 },
            13: { scaleX: 1.3, scaleY: 1.5 },
            18: { scaleX: 1.08, scaleY: 1.08 },
          },
        },
      }),
      ...move(pose('candle1-1', { _20: null, candle01: null, light1copy: { play: during(3, 11, free) } }), [-38, 26], {
        0: { x: -16, y: 12, rotation: -30, alpha: 0, ease: 0.7 },
        6: { x: 0, y: 0, rotation: 0, alpha: 1 },
        11: { ease: -0.6 },
        22: { x: -20, y: 10, rotation: -26, alpha: 0 },
      }),
    ],
    scripts: {
      24: (clip) => {
        clip.stop();
        cues.candleDone();
      },
    },
  },
  light1: { layers: [{ show: '_133', motion: flicker }] },

  // The overhead shower: its streaks run one after the other.
  waterflow_sidecopy: {
    layers: pose('waterflow_sidecopy').map((layer, i) => (layer.show === 'water_side' ? { ...layer, play: synched((3 * i) % 10) } : layer)),
    frames: 10,
  },
  water_side: {
    layers: [{ show: 'Bitmap28', motion: { 0: { x: 8, y: -11, alpha: 0 }, 3: { alpha: 1 }, 9: { x: -10, y: 14, alpha: 0 } } }],
  },

  // The letter balloons on the wall; two more are in the catalogue.
  mc_balloonBstep1copyfgdsrtgre: floating('Tween27', 5),
  mc_balloonLsetp1copyertrte: floating('Symbol158', -5),
  mc_balloonLsetp1copywrw3e4w4e: floating('Symbol158', 6),
  mc_balloonEstep1copysrwaerwe: floating('Symbol160', -6),
  mc_balloonRstep1copywerewrwe: floating('Symbol161', 5),
  mc_balloonNstep1copyweer: floating('Tween50', 5),
  mc_balloonAstep1copyrttyetyre: floating('Tween32', 4),
};

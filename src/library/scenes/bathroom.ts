// The props of the bathroom: what is pressed, opened, lit and taken.
import type { ByFrame, ClipForm, Stop, Symbols } from '../../engine/symbol';
import { free, off, once } from '../../engine/symbol';
import { onWall } from '../catalogue/clips';
import { during, there } from '../motion';
import { glide, inTurn, pose } from '../pose';
import { asOne, pressable, rest, tells } from '../scripts';

/** Props with one picture, each pressed as a whole. */
const STILL = ['giftcopy4', 'patrick01copy', 'Symbol1', 'Symbol2copy'];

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
  ...Object.fromEntries(STILL.map((prop) => [prop, { layers: pose(prop), scripts: { 0: asOne } }])),

  // The soap in its dish; what is left cannot be taken.
  soap: { layers: inTurn({ 0: 'soap', 1: 'soap-1' }), scripts: { 0: pressable(true), 1: pressable(false) } },
  // The rack with both towels, and with either one.
  vggrrr: {
    layers: inTurn({ 0: 'vggrrr', 1: 'vggrrr-1', 2: 'vggrrr-2' }),
    labels: { h_Dtowel1: 1, h_Dtowel2: 2 },
    scripts: { 0: asOne },
  },
  // The doll, with its towel, and the towel alone.
  dollcopy2: {
    layers: inTurn({ 0: 'dollcopy2', 1: 'dollcopy2-1', 2: 'dollcopy2-2' }),
    scripts: {
      0: pressable(true),
      2: (clip) => {
        Object.assign(clip, { mouseEnabled: false, mouseChildren: true });
      },
    },
  },
  // An empty hook, and one with her robe.
  drees0109: {
    layers: [{ show: 'hanging-robe', play: { 0: off, 1: free } }],
    scripts: { 0: pressable(false), 1: pressable(true) },
  },
  // The bath water without its waves, for a thought.
  dsdsdsvcvcvbnvbcopy: { layers: pose('dsdsdsvcvcvbnvb'), frames: 1 },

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
      { show: 'candlelighta', play: { 0: off, 2: free } },
    ],
    scripts: { 0: asOne },
  },
  candlelighta: { layers: pose('candle1-2') },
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
      ...pose('candle1-1', {
        _20: null,
        candle01: null,
        lightzzz: {
          play: during(0, 23, once(0)),
          motion: {
            0: { x: -54, y: 38, rotation: 8, alpha: 0, ease: 0.7 },
            6: { x: -38, y: 26, rotation: 38, alpha: 1 },
            11: { ease: -0.6 },
            23: { x: -58, y: 36, rotation: 12, alpha: 0 },
          },
        },
      }),
    ],
    scripts: { 24: tells('candleDone') },
  },
  // The star wand; its spark goes over to the wick.
  lightzzz: { layers: pose('lightzzz', { light1copy: { play: during(0, 6, free) } }), frames: 15 },
  // The flame flickers at its own, longer pace.
  light1: { layers: [{ show: { layers: [{ show: '_133', motion: flicker }] } }], frames: 8 },

  // The letter balloons on the wall; two more are in the catalogue.
  mc_balloonBstep1copyfgdsrtgre: onWall('Tween27', 4.4),
  mc_balloonLsetp1copyertrte: onWall('Symbol158', 5.4),
  mc_balloonLsetp1copywrw3e4w4e: onWall('Symbol159', 5.3),
  mc_balloonEstep1copysrwaerwe: onWall('Symbol160', 5.2),
  mc_balloonRstep1copywerewrwe: onWall('Symbol161', 4.2),
  mc_balloonNstep1copyweer: onWall('Tween50', 3.2),
  mc_balloonAstep1copyrttyetyre: onWall('Tween52', 1.5),
};

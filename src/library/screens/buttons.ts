// The round buttons of the screens. The game tells them by their names, so a press on the picture counts for the button.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { pose } from '../pose';
import { rest, whole } from '../scripts';

const button = (face: Layer): ClipForm => ({ layers: [face], frames: 1, scripts: { 0: whole } });

/** A face that stirs now and then, for the buttons that lead on. */
const inviting = (picture: string, stirring: ByFrame<Stop>): ClipForm =>
  button({ show: { layers: [{ show: picture, motion: stirring }], frames: 90 } });

/** A little leap to the side, squashed before and after. */
const nudge: ByFrame<Stop> = {
  0: {},
  50: { ease: 0.5 },
  54: { x: -3, scaleX: 0.94, scaleY: 1.04, ease: 0.7 },
  59: { x: 7, scaleX: 1.06, scaleY: 0.97, ease: -0.3 },
  65: { x: -2, scaleX: 0.98, scaleY: 1.01 },
  70: { x: 0, scaleX: 1, scaleY: 1 },
};

/** A turn all round, with a swing back before it. */
const whirl: ByFrame<Stop> = {
  0: {},
  50: { ease: 0.5 },
  56: { rotation: -24, ease: 0.2 },
  74: { rotation: 372, ease: -0.3 },
  80: { rotation: 360 },
};

/** The padlock hops off and tumbles down. */
const springsOff: ClipForm = {
  layers: [
    {
      show: 'MC_Lock',
      motion: {
        0: {},
        3: { scaleX: 1.4, scaleY: 1.2, rotation: -12, ease: -0.4 },
        8: { x: 10, y: -26, scaleX: 1.2, scaleY: 1.3, rotation: 20, ease: 0.5 },
        20: { x: 34, y: 60, scaleX: 1, scaleY: 1, rotation: 130, alpha: 0 },
      },
    },
  ],
  scripts: { 20: rest },
};

export const buttons: Symbols = {
  // The fan of the title screen opens in steps of its first button's height.
  Symbol39: { ...button({ show: 'b2' }), bounds: [-46.5, -45.6, 93.2, 91.4] },
  Symbol40: button({ show: 'b1' }), // instructions
  Symbol41: button({ show: 'b3' }), // credits
  Symbol43: { layers: pose('sound-switch'), frames: 1, scripts: { 0: whole } }, // the sound switch
  Symbol42: button({ show: 'b4' }), // sound on
  Symbol151: button({ show: 'b5' }), // sound off
  Symbol45: button({ show: 'b11' }), // back from the instructions
  Symbol44copy: inviting('b10', nudge), // on; mirrored, back
  Symbol37: inviting('b7', whirl), // play again

  // The padlock on the way to the next level. It lets a press through: small fingers aim right at it.
  MC_Lock_Next: {
    layers: [
      { show: 'MC_Lock', play: { 0: free, 1: off } },
      { show: springsOff, play: { 0: off, 1: free } },
    ],
    labels: { lock: 0, unlock: 1 },
    scripts: {
      0: (clip) => {
        clip.stop();
        clip.mouseEnabled = false;
      },
      1: rest,
    },
  },
};

// What Tamsy and her mom think of in level 1: one picture for each thing that the player is to do.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, off, single } from '../../engine/symbol';
import { during } from '../motion';
import { pose } from '../pose';
import { bubble, thoughts } from './bubble';
import { balloonBursts, carried, swaying, tapped } from './pictures';

/** Ducks under the foam from a frame on, and pops up again. */
const ducking = (start: number, y: number): { readonly motion: ByFrame<Stop> } => ({
  motion: { 0: { y }, [start]: { ease: -0.5 }, [start + 8]: { y: y + 30, ease: 0.6 }, [start + 16]: { y: y - 6 }, [start + 20]: { y } },
});

const letters = tapped('thought-letters', { a: ducking(16, -14), n: ducking(40, -14) });

/** The letters as the labels have them, where equal ones stand together. */
const LETTERS = ['B', 'A1', 'A2', 'L1', 'L2', 'E', 'R', 'I', 'N'];
/** The word on the wall, and the balloons that carry its letters. */
const WORD = ['B', 'A1', 'L1', 'L2', 'E', 'R', 'I', 'N', 'A2'];
const BALLOONS: readonly Partial<Layer>[] = [
  { show: 'c_fingercopy5FDSRDF', play: single(3) },
  ...['Tween32', 'Symbol158', 'Symbol159', 'Symbol160', 'Symbol161', 'Tween48', 'Tween50', 'Tween52'].map((show) => ({ show })),
];

/** A letter goes home between its neighbours. */
const goingHome = (home: string): ClipForm => {
  const place = WORD.indexOf(home);
  const [previous = null, letter, next = null] = [BALLOONS[place - 1], BALLOONS[place]!, BALLOONS[place + 1]];
  return carried('thought-letter', { previous, from: letter, to: letter, next });
};

const splashing = tapped('thought-m_water1', {
  splash: { motion: { 0: { scaleY: 0.5 }, 15: { scaleY: 0.5, ease: 0.6 }, 20: { scaleY: 1.4, ease: -0.5 }, 33: { scaleY: 0.5 } } },
});

/** She stands in the tub, is lifted out of the water, dangles, and comes down again. */
const lifted: ClipForm = {
  layers: pose('thought-h_baby3', {
    her: {
      motion: {
        0: {},
        12: { ease: 0.5 },
        15: { scaleY: 0.53, ease: 0.5 },
        26: { y: -25, scaleY: 0.57, ease: -0.6 },
        34: { y: -22, scaleY: 0.56, rotation: 5 },
        44: { rotation: -5 },
        54: { rotation: 4 },
        62: { y: -22, rotation: 0, ease: 0.6 },
        72: { y: 4, scaleY: 0.54 },
        78: { y: 2, scaleY: 0.56 },
      },
    },
  }),
  frames: 90,
};

const doorOpens = tapped('thought-m_openDoor', { door: { motion: { 0: {}, 16: { ease: -0.4 }, 36: { x: 17, scaleX: 0.07 }, 66: {} } } });

export const level1: Symbols = {
  // The balloon B, on one frame of many.
  c_fingercopy5FDSRDF: { layers: [{ show: 'Tween27', play: during(3, 3, free) }], frames: 10 },

  hinttamsyste01: bubble('hint-bubble-large', 'hint01thinkingtamsys01', 'actHintH'),
  hintmomste01: bubble('hint-bubble', 'hint01thinkingmom', 'actHintM'),

  hint01thinkingtamsys01: thoughts(38, {
    h_baby1: carried('thought-h_baby1'),
    h_openHair: tapped('thought-h_openHair'),
    h_baby2: tapped('thought-h_baby2'),
    // Her mom wears the crown just then.
    h_balloonBurst: balloonBursts({ crown: null }),
    [`${LETTERS.map((letter) => `h_balloon${letter}`).join(' ')} h_wrongO h_wrongF h_wrongM`]: letters,
    h_baby3: lifted,
    h_showerHead: { layers: pose('thought-h_showerHead') },
    h_Dsoap: carried('thought-h_Dsoap'),
    'h_water1 h_water2 h_water3 h_water4': swaying('thought-search', 10, 5),
    h_Dcrown: carried('thought-h_Dcrown'),
    think1: swaying('thought-think1', 18, 5),
    h_Ddoll: carried('thought-h_Ddoll'),
    h_Ddoll1: carried('thought-h_Ddoll1'),
    ...Object.fromEntries(LETTERS.map((letter) => [`h_Dballoon${letter}`, goingHome(letter)])),
  }),

  hint01thinkingmom: thoughts(16, {
    m_Dlighter: carried('thought-m_Dlighter', { flame: { play: { 0: off, 36: free } } }),
    m_water1: splashing,
    m_Dfrog: carried('thought-m_Dfrog'),
    m_Dgift1: carried('thought-m_Dgift1'),
    m_Dgift2: carried('thought-m_Dgift2'),
    m_openDoor: doorOpens,
    m_mom1: carried('thought-m_mom1'),
    m_Dcrown: carried('thought-m_Dcrown'),
    m_Dcrown1: carried('thought-m_Dcrown1'),
  }),
};

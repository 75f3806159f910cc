// Level 2: in her robe with her doll: she rubs it dry, wraps it up, and holds it in her arm; she is given her gift, and laughs.
import type { Layer, Symbols } from '../../../engine/symbol';
import { tells } from '../../talk';
import type { Look } from '../body';
import { body } from '../body';
import { hearts } from '../level1/bodies';
import { heave, moods } from '../moods';
import { inRobe } from './robe';
import { thrice } from './washing';

const { normal, tense, sob, laugh } = moods;
const slowSob: Look = { ...sob, motion: heave(12) };

const withDoll = (mood: Look): Layer[] => body('bodyBabynormalrobecopy4', mood);
const wrapped = (mood: Look): Layer[] =>
  inRobe({
    ...mood,
    holds: [{ show: 'dollcopy', x: 17, y: 70, rotation: 6, scaleX: 0.2, scaleY: 0.2 }],
    arms: { right: { reach: { x: 14, y: 78 } } },
  });
const withGift = (mood: Look): Layer[] => body('bodyBabynormalrobegift', mood);

export const doll: Symbols = {
  bodyBabynormalrobecopy4: { layers: withDoll(normal) },
  bodyBabynormalrobecopy5: { layers: withDoll(tense) },
  bodyBabynormalrobecopy6: { layers: withDoll(slowSob) },
  bodyBabynormalrobecopy7: { layers: wrapped(normal) },
  bodyBabynormalrobecopy8: { layers: wrapped(tense) },
  bodyBabynormalrobecopy9: { layers: wrapped(slowSob) },

  bodyBabynormalrobecopy3: thrice(22, 'towel2Done', withDoll(normal)),
  bodyBabynormalrobecopy2: { layers: withDoll(normal), scripts: { 18: tells('dollWrapped') }, frames: 19 },
  bodyBabynormalrobegift: { layers: withGift(normal) },
  bodyBabylaughfinalrobecopy: { layers: [...hearts, ...withGift(laugh)] },
};

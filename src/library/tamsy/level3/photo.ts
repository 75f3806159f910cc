// Level 3: she steps into her new shoes, thanks her mom, and poses for the photo.
import type { Symbols } from '../../../engine/symbol';
import { playSound } from '../../../story/sounds';
import { rest } from '../../press';
import { sentences, tells } from '../../talk';
import { moods } from '../moods';
import { repeat } from '../talk';
import { withDoll } from './bodies';
import { standing } from './wear';

export const photo: Symbols = {
  bodyBabynormalshoe: {
    layers: standing('stockings', { ...moods.normal, eyes: 'Eyefrontblinkdown' }),
    frames: 35,
    scripts: { 34: tells('shoeDone') },
  },
  texbmomcopy3: sentences(['speech-okay'], true),
  bodyBabynormalclipcopy5: {
    layers: standing('shoes', { ...moods.normal }),
    frames: 58,
    labels: { startTalk: 19, ba1: 20 },
    scripts: { 18: () => void playSound('okSound'), 41: repeat('startTalk', 2), 57: tells('okMom') },
  },
  bodyBabynormalclipdollpose: { layers: withDoll('shoes', moods.laugh), frames: 13, scripts: { 12: rest } },
};

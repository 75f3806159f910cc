// Choices of her hands and mouths, one a frame, and how her lips move in speech.
import type { Symbols } from '../../engine/symbol';
import { choices, inTurn } from '../pose';

export const parts: Symbols = {
  /** Relaxed, with the remote, open, and with a raised finger; all for the arm on the viewer's left. */
  tpalm: choices({ 0: '_350', 1: 'remote-hand', 2: '_374', 3: '_382' }),
  doc_01_plam: choices({ 0: '_354', 1: '_384' }),
  /** Cheerful, calm, tense, none, and scolding. */
  doc_01_lips: choices({ 0: '_370', 1: '_353', 2: '_369_', 4: '_383' }),
  doc_01_lipssync: { layers: inTurn({ 0: '_370', 4: '_375', 8: '_369_' }), frames: 12 },
};

// Choices of her hands and mouths, one a frame, and how her lips move in speech.
import type { ByFrame, ClipForm, Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { shown } from '../motion';

/** The pictures by the frames from which they show; an empty name shows none. */
const table = (shows: ByFrame<string>, frames: number): ClipForm => ({
  layers: shown({ show: '' }, shows, (picture) => [picture, picture ? free : off]).filter(({ show }) => show),
  frames,
});

export const parts: Symbols = {
  /** Relaxed, with the remote, open, and with a raised finger; all for the arm on the viewer's left. */
  tpalm: table({ 0: '_350', 1: 'remote-hand', 2: '_374', 3: '_382' }, 4),
  doc_01_plam: table({ 0: '_354', 1: '_384' }, 2),
  /** Cheerful, calm, tense, none, and scolding. */
  doc_01_lips: table({ 0: '_370', 1: '_353', 2: '_369_', 3: '', 4: '_383' }, 5),
  doc_01_lipssync: table({ 0: '_370', 4: '_375', 8: '_369_' }, 12),
};

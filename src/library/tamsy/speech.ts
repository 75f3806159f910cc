// What she says in the bath: one sentence a frame in her speech bubble, whose origin is the tip of its tail.
import type { Layer, Symbols } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import { during } from '../motion';

const SENTENCES = [
  ['Mommy, look!', 'I found my toy!'],
  ['Mommy, may I', 'have a gift?'],
  ['Okay!'],
  ['No!'],
  ['Hurray!'],
  ['Yes! Yes!', 'I did it!'],
  ['Wow, a doll!', 'Thank you!'],
  ['Now I want to', 'cuddle my doll!'],
  ['Yes, let’s play!'],
  ['Come here, doggy!'],
];

const SIZE = 30;

/** The bubble is as wide as its sentence needs; its tail stays where it is. */
function sentence(lines: readonly string[], frame: number): Layer[] {
  const width = 0.3 + Math.max(...lines.map((line) => line.length)) * 0.052;
  const height = lines.length > 1 ? 0.85 : 0.62;
  const play = during(frame, frame, free);
  const middle = { x: -143 * width, y: -135 * height };
  return [
    { show: 'textbox', play, scaleX: -width, scaleY: height },
    ...lines.map(
      (text, line): Layer => ({
        show: { text, size: SIZE, color: '#5a2a3c', align: 'center' },
        play,
        x: middle.x,
        y: middle.y + SIZE * (0.24 + 1.1 * (line - (lines.length - 1) / 2)),
      }),
    ),
  ];
}

export const speech: Symbols = {
  texbtamsy: { layers: SENTENCES.flatMap(sentence), frames: SENTENCES.length },
};

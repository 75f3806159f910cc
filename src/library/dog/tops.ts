// The dog as the story knows him: running, resting, and at play beside Tamsy.
import type { Symbols } from '../../engine/symbol';
import { states } from '../figure/states';
import { pose } from '../pose';

const [shadow] = pose('Dogmaincopy');
const [shadowAsleep] = pose('Dogmaincopy2-3');

const resting = states([
  ['normal', 'dognormal1copy'],
  ['dressB', 'dognormal1dress'],
  ['bowB', 'dognormal1dresswithbow'],
  ['sleep', 'dognormal1eatingbonecopy2'],
  // Never shown.
  ...Array.from({ length: 6 }, () => [''] as const),
  ['', 'dogtence'],
  ['', 'dognormal1stand'],
  ['', 'dognormal1lookbark'],
  ['', 'dogjump'],
  [''],
]);

const playing = states([
  ['normal', 'dognormal1copy'],
  ['tense', 'dogtence'],
  ['bark', 'dognormalbark'],
  ['jump', 'dogjump'],
  // Never shown.
  ...Array.from({ length: 5 }, () => [''] as const),
  ['', 'dognormal1stand'],
  ['', 'dognormal1lookbark'],
  [''],
]);

const visiting = states([
  ['come_in', 'runjumpcopy'],
  ['go_out', 'runjumpcopy2'],
]);
const arriving = states([['dog come', 'runjump']]);

export const tops: Symbols = {
  // On the title, in level 2 asleep, and in level 3 dressed up.
  Dogmaincopy2: resting.top([
    { ...shadow!, play: resting.on('normal', 'dressB', 'bowB') },
    { ...shadowAsleep!, play: resting.on('sleep') },
    ...resting.bodies(),
  ]),
  // Level 3: beside her at the dressing table.
  Dogmaincopy: playing.top([{ ...shadow!, play: playing.on('normal', 'tense', 'bark') }, ...playing.bodies()]),
  // Level 2: he runs in and out. Both runs begin or end where he rests, so both clips of him stand at the same place.
  Dogmaincopy3: visiting.top(visiting.bodies({}, { runjumpcopy: { name: 'd1' }, runjumpcopy2: { name: 'd1_1' } })),
  // Level 3: he runs in, to the place where he plays.
  Dogmain: arriving.top(arriving.bodies({ name: 'd1' })),
};

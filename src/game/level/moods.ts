// How patience runs out: a character looks round, whimpers, sobs, and then goes to and fro between the two.

const LADDER = ['normal', 'watch', 'tense', 'sob'];

/**
 * The label that follows in a character's clip, if it shows a mood: `tense_doll` after `normal_doll`, as there is no
 * `watch_doll`. Who waits calmly only looks round now and then, and with something in her hands not even that.
 */
export function nextMood(label: string, labels: { readonly [label: string]: number }, calm: boolean): string | undefined {
  const [, mood, holding = ''] = /^(normal|watch|tense|sob)(_.*)?$/.exec(label) ?? [];
  if (!mood) return undefined;
  if (calm) return holding ? undefined : { normal: 'watch', watch: 'normal' }[mood];
  const further = mood === 'sob' ? ['tense'] : LADDER.slice(LADDER.indexOf(mood) + 1);
  return further.map((next) => next + holding).find((next) => next in labels);
}

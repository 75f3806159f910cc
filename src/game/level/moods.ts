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

/** The calm label of the same set, for who has what she wanted: `normal_doll` after `sob_doll`. */
export function calmMood(label: string, labels: { readonly [label: string]: number }): string | undefined {
  const calm = label.replace(/^(watch|tense|sob)(?=_|$)/, 'normal');
  return calm !== label && calm in labels ? calm : undefined;
}

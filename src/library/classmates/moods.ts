// Their moods, standing and on the bench. Each girl breathes in her own way: Mia with her chin up, Jasmine with a bob, Laila hardly at all.
import type { ClipForm, Symbols } from '../../engine/symbol';
import type { Motion } from '../figure/figure';
import { acted } from '../figure/figure';
import { there } from '../motion';
import type { Girl, Look, Mouth } from './body';
import { body } from './body';

/** Up and down again, in `half` frames each way. */
const breaths: { readonly [girl in Girl]: (half: number, end?: number) => Motion } = {
  mia: (half, end) => ({ head: there(half, { rotation: -1.6, y: -1.6 }, end), torso: there(half, { scaleY: 1.018 }, end) }),
  jasmine: (half, end) => ({
    head: there(half, { rotation: 3.6, x: 1, y: -2 }, end),
    torso: there(half, { scaleY: 1.018, rotation: 0.6 }, end),
  }),
  laila: (half, end) => ({ head: there(half, { rotation: 2.2, y: -0.6 }, end), torso: there(half, { scaleY: 1.012 }, end) }),
};

/** A sob lifts her head and shoulders and presses her lips together. */
const heave = (half: number): Motion => ({
  head: there(half, { rotation: 3, x: 1, y: -2.6 }),
  torso: there(half, { scaleY: 1.035 }),
  mouth: there(half, { scaleY: 0.88 }),
});

interface Mood {
  readonly girl: Girl;
  readonly frames: number;
  readonly eyes: string;
  readonly mouth?: Mouth;
  readonly sobs?: true;
  readonly look?: Look;
}

const mood = ({ girl, frames, eyes, mouth = 'smile', sobs, look }: Mood, seated = false): ClipForm => {
  const half = Math.floor((frames - 1) / 2);
  return acted(
    () => body(girl, { eyes, mouth, motion: sobs ? heave(half) : breaths[girl](half), ...(seated && { isSeated: true }), ...look }),
    { frames },
  );
};

/** The clips that show her standing, and on the bench. */
const both = (standing: string, seated: string, form: Mood): Symbols => ({ [standing]: mood(form), [seated]: mood(form, true) });

export const moods: Symbols = {
  ...both('vinanormal', 'vinanormalcopy', { girl: 'mia', frames: 20, eyes: 'vinagirleyes' }),
  ...both('vinanormalwatch', 'vinanormalwatchcopy', { girl: 'mia', frames: 25, eyes: 'vinagirleyeswatch', mouth: 'small' }),
  ...both('vinawatchtense', 'vinawatchtensecopy', { girl: 'mia', frames: 25, eyes: 'vinagirleyeswatchtense', mouth: 'sad' }),
  ...both('vinasobbing', 'vinasobbingcopy', { girl: 'mia', frames: 20, eyes: 'vinagirleyessobbing', mouth: 'sad', sobs: true }),
  vinanormalcopy4: mood({ girl: 'mia', frames: 20, eyes: 'vinagirleyescopy' }, true), // looks at Tamsy
  vinanormalcopy7: mood({ girl: 'mia', frames: 20, eyes: 'vinagirleyesteacher' }), // looks at the teacher

  ...both('J_normal04', 'J_normal04copy', { girl: 'jasmine', frames: 26, eyes: 'jaseye01_left' }),
  ...both('J_normal04watch', 'J_normal04copy5', { girl: 'jasmine', frames: 26, eyes: 'jaseye01Watch', mouth: 'small' }),
  ...both('J_tence', 'J_tencecopy', { girl: 'jasmine', frames: 26, eyes: 'jaseye01_tence', mouth: 'sad' }),
  ...both('J_sobbing', 'J_sobbingcopy', { girl: 'jasmine', frames: 20, eyes: 'jaseye01_sobbing', mouth: 'sad', sobs: true }),
  J_normal04copy2: mood({ girl: 'jasmine', frames: 26, eyes: 'jaseye01' }, true), // looks at Mia

  ...both('L_normal', 'L_normalcopy', { girl: 'laila', frames: 26, eyes: 'laylaeye' }),
  ...both('L_normalwatch', 'L_normalcopy6', { girl: 'laila', frames: 26, eyes: 'laylaeyewatch' }),
  ...both('L_tence', 'L_tencecopy', { girl: 'laila', frames: 26, eyes: 'laylaeye_tence', mouth: 'sad' }),
  ...both('L_sobbing', 'L_sobbingcopy', { girl: 'laila', frames: 18, eyes: 'laylaeye_sobbing', mouth: 'sad', sobs: true }),
  L_normalcopy8: mood({ girl: 'laila', frames: 26, eyes: 'laylaeyet' }, true), // looks at the teacher
};

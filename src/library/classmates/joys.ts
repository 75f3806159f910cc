// They clap and laugh.
import type { ClipForm, Stop, Symbols } from '../../engine/symbol';
import type { Reach } from '../figure/arms';
import type { Motion } from '../figure/figure';
import { acted } from '../figure/figure';
import { there } from '../motion';
import type { Girl, Look } from './body';
import { body } from './body';
import { hands } from './parts';

/** How a girl claps: how far apart her hands go, and how much all of her joins in. */
const CLAPS: { readonly [girl in Girl]: { readonly apart: Reach; readonly hop: number; readonly nod: number } } = {
  mia: { apart: { x: 32, y: 11, bend: 4 }, hop: 1, nod: -3 },
  jasmine: { apart: { x: 40, y: 8, bend: 4 }, hop: 4, nod: 6 },
  laila: { apart: { x: 27, y: 11.5, bend: 6 }, hop: 0.6, nod: 4 },
};

/** Her hands meet on frame `meet` and are apart again on the last one. */
function claps(girl: Girl, eyes: string, meet: number, frames: number, look: Look = {}): ClipForm {
  const { apart, hop, nod } = CLAPS[girl];
  // Both arms share this one object, so a change to it moves both hands. For Mia, with `meet` 6
  // and 12 frames, x goes from 32 to 8 on frame 6 and back to 32 on frame 11. `meet` must lie
  // between 0 and the last frame, for an equal key would overwrite a stop.
  const arm = { reach: { 0: apart, [meet]: { x: 8, y: 24, bend: 34 }, [frames - 1]: apart }, hand: hands.open };
  // The last stop spells out the rest for all that the three beats below change: y, rotation and
  // scaleY.
  const beat = (stop: Stop) => ({ 0: {}, [meet]: stop, [frames - 1]: { x: 0, y: 0, rotation: 0, scaleY: 1 } });
  // `look` is spread last, so what it holds replaces a whole entry: a look with a `motion` of its
  // own would drop the beats instead of adding to them.
  return acted(
    () =>
      body(girl, {
        eyes,
        mouth: 'laugh',
        arms: { left: arm, right: arm },
        motion: { whole: beat({ y: hop }), head: beat({ rotation: nod, y: 1.5 }), torso: beat({ scaleY: 0.985 }) },
        ...look,
      }),
    { frames },
  );
}

/** All of her shakes with laughter. */
const shakes = (half: number, tilt: number): Motion => ({
  head: there(half, { rotation: tilt, x: tilt / 4, y: -3 }),
  torso: there(half, { scaleY: 1.03 }),
  mouth: there(half, { scaleX: 1.06, scaleY: 1.2 }),
  whole: there(half, { y: 2 }),
});

/**
 * An odd number of frames fits best: 15 give a half of 7, and twice 7 is the last frame, 14. With
 * 14 frames the half is 6 and the shake is over one frame early.
 */
const laughs = (girl: Girl, eyes: string, frames: number, tilt: number, look: Look = {}): ClipForm =>
  acted(() => body(girl, { eyes, mouth: 'laugh', motion: shakes(Math.floor((frames - 1) / 2), tilt), ...look }), { frames });

export const joys: Symbols = {
  vinaclap: claps('mia', 'vinagirleyes', 6, 12),
  J_clapp: claps('jasmine', 'jaseye01', 5, 11),
  J_clappcopy: claps('jasmine', 'jaseye01', 5, 11, { isSeated: true }),
  L_clapp: claps('laila', 'laylaeye', 5, 12),
  L_clappwin: claps('laila', 'laylaeye', 5, 12),

  vinahappycopy: laughs('mia', 'vinagirleyes', 13, -5, { isSeated: true }),
  vinanormallaugh: laughs('mia', 'vinagirleyes', 15, -4),
  J_normal04laugh: laughs('jasmine', 'jaseye01_left', 15, 6),
  L_normallaugh: laughs('laila', 'laylaeye', 13, 4),
};

// They clap, laugh and drink.
import type { ClipForm, Layer, Script, Stop, Symbols } from '../../engine/symbol';
import { playSound, sounds, stopSound } from '../../story/sounds';
import type { Reach } from '../arms';
import type { Motion } from '../figure';
import { there } from '../motion';
import { rounds, tells } from '../talk';
import type { Eyes, Girl, Look } from './body';
import { acted, body, resting } from './body';

const OPEN = 5;

/** How a girl claps: how far apart her hands go, and how much all of her joins in. */
const CLAPS: { readonly [girl in Girl]: { readonly apart: Reach; readonly hop: number; readonly nod: number } } = {
  mia: { apart: { x: 21, y: 25, bend: 4 }, hop: 1, nod: -3 },
  jasmine: { apart: { x: 31, y: 19, bend: 10 }, hop: 4, nod: 6 },
  laila: { apart: { x: 15, y: 29, bend: 4 }, hop: 0.6, nod: 4 },
};

/** Her hands meet on frame `meet` and are apart again on the last one. */
function claps(girl: Girl, eyes: Eyes, meet: number, frames: number, look: Look = {}): ClipForm {
  const { apart, hop, nod } = CLAPS[girl];
  const arm = { reach: { 0: apart, [meet]: { x: 5, y: 25, bend: 10 }, [frames - 1]: apart }, hand: OPEN };
  const beat = (stop: Stop) => ({ 0: {}, [meet]: stop, [frames - 1]: { x: 0, y: 0, rotation: 0, scaleY: 1 } });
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

const laughs = (girl: Girl, eyes: Eyes, frames: number, tilt: number, look: Look = {}): ClipForm =>
  acted(() => body(girl, { eyes, mouth: 'laugh', motion: shakes(Math.floor((frames - 1) / 2), tilt), ...look }), { frames });

const [CAN, SIP] = [
  { x: 5, y: 1, rotation: 90, scaleX: 0.52, scaleY: 0.52 },
  { y: -3, rotation: 76 },
];

/** She tips the can up to her mouth, and down again. */
function drinks(girl: Girl, eyes: Eyes, frames: number, scripts: { readonly [frame: number]: Script } = {}, look: Look = {}): ClipForm {
  const half = Math.floor((frames - 1) / 2);
  const held = { x: 17, y: 9, bend: -60 };
  const can: Layer = { show: 'dsdsfe', ...CAN, motion: there(half, SIP) };
  return acted(
    () =>
      body(girl, {
        eyes,
        mouth: 'small',
        holds: [can],
        arms: {
          left: { reach: resting[girl] },
          right: { reach: { 0: held, [half]: { ...held, y: 5, bend: -70 }, [2 * half]: held }, hand: 2 },
        },
        motion: { head: there(half, { rotation: -2.5, y: -1.5 }), mouth: there(half, { scaleY: 0.8 }) },
        ...look,
      }),
    { frames, scripts },
  );
}

const gulp: Script = () => {
  sounds.sipSND = playSound('drinkSound');
};

export const joys: Symbols = {
  vinaclap: claps('mia', 'vinagirleyes', 6, 12),
  J_clapp: claps('jasmine', 'jaseye01', 5, 11),
  J_clappcopy: claps('jasmine', 'jaseye01', 5, 11, { legs: 'seat' }),
  L_clapp: claps('laila', 'laylaeye', 5, 12),
  L_clappwin: claps('laila', 'laylaeye', 5, 12),

  vinahappycopy: laughs('mia', 'vinagirleyes', 13, -5, { legs: 'seat' }),
  vinanormallaugh: laughs('mia', 'vinagirleyes', 15, -4),
  J_normal04laugh: laughs('jasmine', 'jaseye01_left', 15, 6),
  L_normallaugh: laughs('laila', 'laylaeye', 13, 4),

  vinanormalcopy6: drinks('mia', 'vinagirleyesdown', 24),
  J_normal04copy7: drinks('jasmine', 'jaseye01_down', 26, { 0: gulp, 25: () => stopSound(sounds.sipSND) }, { legs: 'seat' }),
  L_normalcopy7: drinks('laila', 'laylaeyedown', 26, { 25: rounds('loopCntL', 3, tells('drinkDoneL')) }, { legs: 'seat' }),
};

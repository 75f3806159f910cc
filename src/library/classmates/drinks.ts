// They drink juice, and toss their cans back to the table.
import type { ByFrame, ClipForm, Stop, Symbols } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import type { Reach } from '../figure/arms';
import { acted } from '../figure/figure';
import { during, mapped, over, there } from '../motion';
import { tossed } from '../scenes/class-toss';
import { plays, rounds, silences, tells } from '../scripts';
import type { Girl } from './body';
import { body, EYES, resting } from './body';
import { hands } from './parts';
import { MIA } from './states';

/** How each of them drinks: her eyes on the can, whose place on the table it has, and the frame on which it lands there. */
const DRINKS = {
  mia: { eyes: 'vinagirleyesdown', who: 'mia2', thing: 'drink', lands: 72, figure: MIA, look: {} },
  jasmine: { eyes: 'jaseye01_down', who: 'jas2', thing: 'drink2', lands: 76, figure: {}, look: { isSeated: true } },
  laila: { eyes: 'laylaeyedown', who: 'laila2', thing: 'drink3', lands: 74, figure: {}, look: { isSeated: true } },
} as const;

/** Where her hand is, and the rim of the can. */
type Hold = readonly [hand: Reach, can: Stop];
const lowered: Hold = [
  { x: 36, y: 44, bend: -10 },
  { x: -22, y: 22, rotation: 97.1 },
];
const lips: Hold = [
  { x: 23, y: 16, bend: -30 },
  { x: -1, y: -8, rotation: 118 },
];
const tipped: Hold = [
  { x: 32, y: 4, bend: -44 },
  { x: -1, y: -8, rotation: 158 },
];
const flung: Hold = [
  { x: 56, y: 14 },
  { x: -56, y: -16, rotation: 97.1 },
];
const SIZE = 0.5;

/** Three sips, one for each time that the clip plays; then the can leaves her hand. */
const drinks = (girl: Girl, form: Omit<ClipForm, 'layers'>): ClipForm =>
  acted(() => {
    const { eyes, lands, look, ...toss } = DRINKS[girl];
    const [empty, leaves] = [lands - 18, lands - 11];
    const holds: ByFrame<Hold> = {
      0: lowered,
      6: lips,
      14: tipped,
      25: lips,
      34: tipped,
      43: lips,
      [empty - 5]: tipped,
      [empty]: lips,
      [leaves - 3]: lowered,
      [leaves]: flung,
    };
    const figure = body(girl, {
      eyes: { 0: eyes, [empty]: EYES[girl] },
      mouth: { 0: 'small', [empty]: 'smile' },
      holds: [
        {
          show: 'dsdsfe',
          regX: -36,
          scaleX: SIZE,
          scaleY: SIZE,
          play: during(0, leaves - 1, free),
          motion: mapped(holds, ([, can]) => can),
        },
      ],
      arms: {
        left: {
          reach: { ...mapped(holds, ([hand]) => hand), [leaves + 4]: { x: 54, y: 2 }, [lands]: resting[girl] },
          hand: { 0: hands.closed, [leaves]: hands.open },
        },
      },
      motion: { head: over(2, 20, there(10, { rotation: 5, y: -1.5 })) },
      ...look,
    });
    return [{ show: { layers: [...figure, tossed({ ...toss, from: { x: -56, y: 2 }, size: SIZE }, leaves, lands)], frames: 78 } }];
  }, form);

export const drinking: Symbols = {
  vinanormalcopy6: drinks('mia', { frames: 24 }),
  J_normal04copy7: drinks('jasmine', { frames: 26, scripts: { 0: plays('drinkSound', 'sipSND'), 25: silences('sipSND') } }),
  L_normalcopy7: drinks('laila', { frames: 26, scripts: { 25: rounds('loopCntL', 3, tells('drinkDoneL')) } }),
};

// How figures hang together: joints that stay joined, whatever moves.
import { expect, test } from 'vitest';
import '../src/library';
import { Clip } from '../src/engine/clip';
import { create, symbolForm, symbolNames } from '../src/engine/library';
import type { Layer } from '../src/engine/symbol';
import { once } from '../src/engine/symbol';
import type { Reach } from '../src/library/figure/arms';
import { arm } from '../src/library/figure/arms';
import { lap } from '../src/library/mom/body';
import { move } from '../src/library/motion';
import { build } from '../src/library/tamsy/arms';

/**
 * An empty one-frame clip: it draws nothing and serves as a named point whose place on the stage
 * can be asked for.
 */
const point: Layer = { show: { layers: [], frames: 1 }, name: 'point' };
/**
 * Two decimals are kept, so that the small errors of sines and cosines do not count as
 * differences.
 */
const rounded = (place: readonly number[]) => place.map((value) => Math.round(value * 100) / 100);

// The reach is given for the right arm, and the left one mirrors it in x alone: at frame 6 the
// right wrist has to be at [82, -8] and the left one at [-82, -8].
test.each(['left', 'right'] as const)('the wrist of the %s arm is where its reach says', (side) => {
  const reach: { [frame: number]: Reach } = { 0: { x: 50, y: 85 }, 6: { x: 82, y: -8, bend: 20 }, 15: { x: -10, y: 50 } };
  // The layers of the hand are handed back as they come, so nothing is put around them and the
  // hand stays the first thing in the forearm.
  const bare = { ...build, lower: (hand: readonly Layer[]) => hand };
  const clip = new Clip({ layers: [arm(bare, side, { reach }).front] });
  for (const [frame, { x, y }] of Object.entries(reach)) {
    clip.gotoAndStop(Number(frame));
    // In the upper arm hangs the forearm, and in that the hand.
    const hand = [1, 2, 3].reduce((part) => part.display[0] as Clip, clip);
    // The pivot of the hand is its wrist. Taken through all the clips above, it must land on the
    // numbers of the reach.
    expect(rounded(hand.toStage(hand.regX, hand.regY))).toEqual([side === 'left' ? -x : x, y]);
  }
});

test('a body that is moved keeps its pivot, also on another one', () => {
  // The point lies exactly on the pivot, so turning by 50 degrees and stretching to double width
  // must leave it in place. Just the x of the last key may shift it.
  const turned = move([{ ...point, x: 30, y: 40 }], [30, 40], { 0: {}, 8: { rotation: 50, scaleX: 2 }, 20: { x: 6 } });
  const clip = new Clip({ layers: move(turned, [0, 100], { 0: {}, 10: { y: -10 }, 20: {} }) });
  // There are 21 places for the frames 0 to 20, so an index in the list is also the frame.
  const places = Array.from({ length: 21 }, (_, frame) => {
    clip.gotoAndStop(frame);
    return rounded(clip.child('point')!.toStage(0, 0));
  });
  expect([0, 5, 8].map((frame) => places[frame]![0])).toEqual([30, 30, 30]);
  // At frame 10 the outer motion has lifted the point from 40 to 30. Its x is left out there, as
  // the inner motion is already on the way from 0 to 6. At frame 20 the lift is gone and x is 30 +
  // 6.
  expect([places[0], places[10]![1], places[20]]).toEqual([[30, 40], 30, [36, 40]]);
});

test('who is sent on in the middle of a motion travels there, and arrives', () => {
  const root = new Clip({ layers: [], frames: 1 });
  const mom = root.add(create('momsyep01'));
  const hand = () => (new Map(mom.joints()).get('right hand')!.numbers as unknown as Clip).toStage(0, 0);
  const step = () => {
    root.tick();
    Clip.settle(root);
    return hand();
  };
  step();
  mom.gotoAndStop('clap');
  for (let i = 0; i < 12; i++) step();
  let last = hand();
  mom.gotoAndStop('normal');
  // The length of the way that the hand covers in each of the 12 ticks after the change.
  const steps = Array.from({ length: 12 }, () => {
    const [[x, y], [fromX, fromY]] = [step(), last];
    last = [x, y];
    return Math.hypot(x - fromX, y - fromY);
  });
  const way = steps.reduce((sum, length) => sum + length);
  // A hand that jumps would cover nearly the whole way in one step, while an even pace takes a
  // twelfth per step. A hand that stands still fails too, because 0 is not less than 0.
  expect(Math.max(...steps)).toBeLessThan(way / 4);
  expect(Math.hypot(last[0] - lap.right.x, last[1] - lap.right.y)).toBeLessThan(3);
});

test('who turns round is never flat on the way', () => {
  const root = new Clip({ layers: [], frames: 1 });
  const tamsy = root.add(create('Mc_Babystanding34_Rmakeuptable'));
  const widths = ['look_mia1', 'normal'].flatMap((label) => {
    tamsy.gotoAndStop(label);
    return Array.from({ length: 10 }, () => {
      root.tick();
      Clip.settle(root);
      // The sign is dropped because a mirrored head is as wide as the other. A turn that shrinks
      // through zero would give a value near 0 here.
      return Math.abs((new Map(tamsy.joints()).get('head')!.numbers as unknown as number[])[0]!);
    });
  });
  expect(Math.min(...widths)).toBeGreaterThan(0.8);
});

test('no hand leaps aside and back in any gesture', () => {
  /** How many units a hand may be off the middle between its places before and after. A fall takes it 33 off. */
  const ASIDE = 40;
  const handsOf = (figure: Clip) =>
    [...figure.joints()].flatMap(([name, { numbers, pivot }]) =>
      / hand$/.test(name) ? [[name, (numbers as unknown as Clip).toStage(...pivot)] as const] : [],
    );
  const leaps = symbolNames().flatMap((symbol) => {
    const form = symbolForm(symbol)!;
    // A character's states do not follow one another.
    if (!('layers' in form) || form.layers.some(({ isFigure }) => isFigure)) return [];
    const { totalFrames: frames } = create(symbol) as Clip;
    // Led by another clip it runs no scripts.
    const stage = new Clip({ layers: [{ show: symbol, play: once(0) }], frames });
    stage.gotoAndStop(0);
    if (!handsOf(stage).length) return [];
    const places = Array.from({ length: frames }, (_, frame) => {
      stage.gotoAndStop(frame);
      return new Map(handsOf(stage));
    });
    return places.flatMap((now, frame) =>
      [...now].flatMap(([hand, [x, y]]) => {
        const [before, after] = [places[frame - 1]?.get(hand), places[frame + 1]?.get(hand)];
        // From (0, 0) by way of (5, 50) to (10, 0) the middle is (5, 0), so the hand is 50 aside
        // and is reported. The first and last frames, and a hand that is missing beside this
        // frame, count as 0.
        const aside = before && after ? Math.hypot(x - (before[0] + after[0]) / 2, y - (before[1] + after[1]) / 2) : 0;
        return aside > ASIDE ? `${symbol}: ${hand} at ${frame}` : [];
      }),
    );
  });
  expect(leaps).toEqual([]);
}, 30_000);

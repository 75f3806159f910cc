// Small clips on the stage of the built game: what they draw, and what a pointer meets there.
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import type { Clip } from '../../src/engine/clip';
import type { ClipForm, Drawing, Layer } from '../../src/engine/symbol';
import { rect, single, synched } from '../../src/engine/symbol';
import type { page as shared } from '../../src/story/page';
import type { state } from '../../src/story/state';
import { openGame } from './game';

/**
 * Exists only in the browser: inside `page.evaluate` it has a value, and out here in Node it is
 * just a type.
 */
declare const pirouella: {
  lib: object;
  page: typeof shared;
  state: typeof state;
  create(form: ClipForm): Clip;
  hit(name: string, x: number, y: number): boolean;
  under(x: number, y: number): string;
};

let page: Page;
beforeAll(async () => {
  ({ page } = await openGame({ viewport: { width: 800, height: 480 } }));
  await page.waitForSelector('#preloader_tamsy', { state: 'hidden' });
}, 120_000);

const box = (fill: string, size = 100, opacity = 1): Drawing => ({ shapes: [{ path: rect(0, 0, size, size), fill, opacity }] });
const clip = (...layers: Layer[]): ClipForm => ({ layers });

/** Puts a clip alone on the stage, sends it to a frame, and looks at points in the middle of its height. */
const look = (form: ClipForm, frame: number, xs: readonly number[], flags: object = {}) =>
  page.evaluate(
    ([form, frame, xs, flags]) => {
      // This function runs in the browser and sees nothing of this file's variables, hence the
      // array of arguments, which must be plain data.
      const { stage } = pirouella.page;
      for (const old of [...stage!.root.display]) stage!.root.remove(old);
      const scene = stage!.root.add(pirouella.create(form));
      pirouella.state.currentStep = scene;
      // Frame 0 is drawn first, so that a picture cached there, or a mask keyed later, has to
      // prove itself after the jump.
      scene.gotoAndStop(0);
      stage!.draw();
      scene.gotoAndStop(frame);
      for (const name of scene.childNames) Object.assign(scene.child(name)!, { name }, (flags as { [name: string]: object })[name]);
      stage!.draw();
      const context = stage!.canvas.getContext('2d')!;
      return xs.map((x) => ({
        colour: [...context.getImageData(x, 50, 1, 1).data.subarray(0, 3)].join(' '),
        hit: scene.childNames.filter((name) => pirouella.hit(name, x, 50)).join(' '),
        under: pirouella.under(x, 50),
      }));
    },
    [form, frame, xs, flags] as const,
  );

/**
 * Three channels joined by blanks, as `look` gives them. The bare stage reads as white; a
 * transparent canvas would give '0 0 0'.
 */
const [RED, BLUE, WHITE] = ['255 0 0', '0 0 255', '255 255 255'];
const half = rect(0, 0, 50, 100);
/**
 * 100 wide up to frame 2 and 60 wide from frame 3. At frame 0 a point at x 75 lies on the face
 * shown, yet as a button the clip is missed there, because its last face counts.
 */
const faces: ClipForm = {
  layers: [
    { show: box('red'), play: { 0: single(0), 3: { mode: 'off' } } },
    { show: box('red', 60), play: { 0: { mode: 'off' }, 3: single(0) } },
  ],
};

// A mask's x is its own and not added to the layer's: the box covers 20 to 120 and the mask 50 to
// 100, so 110 is white. In the nested case 0 to 50 and 30 to 100 leave 30 to 50. The filtered
// child moves to 300 by frame 5, yet the picture kept from frame 0 still shows at 50, turned from
// red to blue.
test.each<[what: string, form: ClipForm, frame: number, colours: { [x: number]: string }]>([
  ['a mask', clip({ show: box('red'), mask: half }), 0, { 25: RED, 75: WHITE }],
  ['a mask at its own place', clip({ show: box('red'), x: 20, mask: { path: half, x: 50 } }), 0, { 25: WHITE, 75: RED, 110: WHITE }],
  ['a keyed mask without an outline', clip({ show: box('red'), mask: { 0: null, 5: half } }), 4, { 25: RED, 75: RED }],
  ['a keyed mask with one', clip({ show: box('red'), mask: { 0: null, 5: half } }), 5, { 25: RED, 75: WHITE }],
  [
    'a mask in a mask, and what follows it',
    clip({ show: clip({ show: box('red'), mask: rect(30, 0, 70, 100) }), mask: half }, { show: box('blue', 90), x: 110 }),
    0,
    { 25: WHITE, 40: RED, 75: WHITE, 150: BLUE },
  ],
  [
    'a filter on a moving child, which is drawn once',
    clip({
      show: clip({ show: box('red'), motion: { 0: { x: 0, ease: 'hold' }, 5: { x: 300 } } }),
      play: synched(0),
      filters: [{ multiply: [0, 0, 0, 1], add: [0, 0, 255, 0] }],
      cache: [0, 0, 100, 100],
    }),
    5,
    { 50: BLUE, 350: WHITE },
  ],
  ['a shadow', clip({ show: box('red'), shadow: { color: 'blue', x: 30, y: 0, blur: 0 } }), 0, { 90: RED, 120: BLUE, 140: WHITE }],
])('%s', async (_, form, frame, colours) => {
  // Whole-number keys come in rising order from `Object.keys` and `Object.values` alike, so points
  // and colours stay paired however a row is written.
  const seen = await look(form, frame, Object.keys(colours).map(Number));
  expect(seen.map(({ colour }) => colour)).toEqual(Object.values(colours));
});

const back: Layer = { show: clip({ show: box('blue') }), name: 'back' };
const front: Layer = { show: clip({ show: box('red') }), name: 'front' };

// `hit` names the instances whose drawing has the point, from back to front, whatever their mask
// or visibility; `under` gives only the one that would take the pointer. The faintest opacity that
// still counts lies between 0.005 and 0.008.
test.each<[what: string, layers: Layer[], flags: object, x: number, hit: string, under: string]>([
  ['the frontmost', [back, front], {}, 50, 'back front', 'front'],
  ['what is left of a masked one', [back, { ...front, mask: half }], {}, 75, 'back front', 'back'],
  ['an unseen area', [{ ...front, show: clip({ show: box('#fff', 100, 0.008) }) }], {}, 50, 'front', 'front'],
  ['nothing fainter', [{ ...front, show: clip({ show: box('#fff', 100, 0.005) }) }], {}, 50, '', ''],
  ['not a hidden one, which is hit all the same', [back, front], { front: { visible: false } }, 50, 'back front', 'back'],
  ['not one that is fully transparent', [back, front], { front: { alpha: 0 } }, 50, 'back front', 'back'],
  ['not one that takes no pointer', [back, front], { front: { mouseEnabled: false } }, 50, 'back front', 'back'],
  ['a button where its last face is', [back, { ...front, show: faces, button: true }], {}, 50, 'back front', 'front'],
  ['no button beside it', [back, { ...front, show: faces, button: true }], {}, 75, 'back front', 'back'],
])('a pointer meets %s', async (_, layers, flags, x, hit, under) => {
  // Without `mouseChildren: false` the pointer could meet something inside 'front' and not 'front'
  // itself.
  const own = Object.fromEntries(['back', 'front'].map((name) => [name, { mouseChildren: false }]));
  const set = Object.fromEntries(Object.entries(own).map(([name, flag]) => [name, { ...flag, ...(flags as typeof own)[name] }]));
  expect((await look({ layers }, 0, [x], set))[0]).toMatchObject({ hit, under });
});

test('all of a thought is within its cloud, whichever way the cloud leans and the thing in it goes', async () => {
  const strays = await page.evaluate(() => {
    const { lib, create, hit, page, state } = pirouella;
    const { root } = page.stage!;
    for (const old of [...root.display]) root.remove(old);
    const show = (form: ClipForm): Clip => {
      state.currentStep = root.add(create(form));
      return state.currentStep;
    };
    show({ layers: [{ show: 'hintshapecopy', name: 'cloud', x: 400, y: 240 }], frames: 1 }).tick();
    const outside: [number, number][] = [];
    // Left and right are mirrored at x 400: a point is out if the cloud misses it or its mirror
    // image, and then both are listed. So only the area shared by the cloud and its reflection is
    // allowed. The grid reaches from 276 to 524.
    for (let x = 276; x <= 400; x += 6)
      for (let y = 120; y < 360; y += 6) if (!hit('cloud', x, y) || !hit('cloud', 800 - x, y)) outside.push([x, y], [800 - x, y]);

    const found: string[] = [];
    // Taken from the library by the start of the name, so a thought added under such a name is
    // tested too.
    for (const symbol of Object.keys(lib).filter((name) => name.startsWith('hint01thinking'))) {
      const scene = show({ layers: [{ show: symbol, name: 'thought', x: 400, y: 240 }], frames: 1 });
      scene.tick();
      const thought = scene.child('thought')!;
      for (const label of Object.keys(thought.labels)) {
        thought.gotoAndStop(label);
        for (const picture of thought.child('picture')!.display as Clip[])
          for (const way of 'toLeft' in picture.labels ? ['toLeft', 'toRight'] : [0]) {
            picture.gotoAndStop(way);
            // What is carried sets out, flies and arrives.
            for (let tick = 0; tick <= 45; tick++) {
              scene.tick();
              // The scene moves with every tick, but only each fifth is looked at: 0, 5 and so on
              // to 45, ten looks in all.
              if (tick % 5) continue;
              // A soft edge may touch the rim.
              const strays = outside.filter(([x, y]) => hit('thought.picture', x, y));
              if (strays.length > 2) found.push(`${symbol} ${label} ${way} ${tick}: ${strays.join(' ')}`);
            }
          }
      }
      root.remove(scene);
    }
    // The page can hand back only plain data, so the strays are gathered as text, and a failure
    // lists them all at once.
    return found;
  });
  expect(strays).toEqual([]);
});

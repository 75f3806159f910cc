// Plays a level by itself in the real page, as a player does who follows the hand and the bubbles:
// npm run play -- 1 [--webkit] [--seed N] [--touch] [--wait TICKS] [--wild N] [--pause TICKS] [--shots DIR] [--film DIR [--every TICKS] [--from SECOND] [--to SECOND] [--across N] [--area X,Y,WIDTH,HEIGHT]]
// --webkit plays by the mouse in the engine of every iPhone instead of Chromium.
// --wait lets the player hesitate before each press, --pause lets him go away so many ticks after each, --shots shows the game at each,
// --film writes sheets of stills, one every half second.
import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { film } from './film.mjs';
import { openBrowser, withPage } from './serve.mjs';
import { watchFigures } from './watch.mjs';
import { openWebkit } from './webkit.mjs';

/** A minute in which there is nothing to do is too long. */
const PATIENCE = 1800;
/** Small fingers rub to and fro this often before they give up. */
const STROKES = 40;

/**
 * Plays from the first hint to the end. Fails where there is no way on.
 * @param {import('./webkit.mjs').PlainPage} page
 * @param {number} level
 * @param {(press: string) => unknown} tell hears of each press before it is made
 * @param {object} options `wait`: for how many ticks the player hesitates; `wild`: how many times he presses and rubs anywhere at all before
 * each press that is asked for; `pause`: how many ticks after each press he goes away for a while; `begin` is called when the clock is
 * held, before the level opens
 */
export async function play(page, level, tell = () => {}, { wait = 0, wild = 0, pause = 0, begin = () => {} } = {}) {
  // The loading display takes all presses until it has gone.
  await page.waitForFunction(() => document.querySelector('#preloader_tamsy:is([hidden], .failed)'), undefined, { timeout: 120_000 });
  if (await page.evaluate(() => !document.getElementById('preloader_tamsy').hidden)) throw new Error('The game did not load');
  await page.evaluate(takeClock);
  await begin();
  await page.evaluate((number) => window.pirouella.start(number), level);
  const pointer = await pointerOn(page);
  for (let last = ''; ; ) {
    await page.evaluate(pressAnywhere, wild);
    const task = await page.evaluate(look, [PATIENCE, wait]);
    if (task.done) return;
    if (task.name === last && !wild) throw new Error(`Nothing came of ${task.name}`);
    if (!task.place) throw new Error(`There is nothing to do after ${last || 'the start'}`);
    last = task.name;
    await tell(task.name);
    if (task.rubs) await rub(page, pointer, task.place);
    else await pointer.tap(task.place);
    if (pause) await page.evaluate(goAway, pause);
  }
}

/** Runs in the page: from now on time passes only where `look` lets it, so that a level goes the same way each time. Watchers see each tick. */
function takeClock() {
  const tools = window.pirouella;
  const { stage } = tools.page;
  const tick = stage.tick.bind(stage);
  // Painting each tick would take most of the time.
  tools.draw = stage.draw.bind(stage);
  stage.tick = stage.draw = () => {};
  tools.watchers = [];
  tools.advance = (ticks) => {
    for (let i = 0; i < ticks; i++) {
      tick();
      for (const watch of tools.watchers) watch();
    }
  };
}

/** A mouse or a finger, whichever the page is played with, over places of the stage. */
async function pointerOn(page) {
  const box = await page.locator('#canvas').boundingBox();
  const onPage = ([x, y]) => [box.x + (x / 800) * box.width, box.y + (y / 480) * box.height];
  if (!(await page.evaluate(() => navigator.maxTouchPoints > 0))) {
    return {
      tap: (place) => page.mouse.click(...onPage(place)),
      press: (place) => page.mouse.move(...onPage(place)),
      move: (place) => page.mouse.move(...onPage(place)),
      release: () => {},
    };
  }
  const glass = await page.context().newCDPSession(page);
  const touch = (type, place) =>
    glass.send('Input.dispatchTouchEvent', { type, touchPoints: place ? [{ x: onPage(place)[0], y: onPage(place)[1] }] : [] });
  return {
    tap: (place) => page.touchscreen.tap(...onPage(place)),
    press: (place) => touch('touchStart', place),
    move: (place) => touch('touchMove', place),
    release: () => touch('touchEnd'),
  };
}

/** Runs in the page: as the smallest children do, who press and wipe at any moment. */
function pressAnywhere(times) {
  const { advance, random, page } = window.pirouella;
  const { canvas } = page.stage;
  const { left, top, width, height } = canvas.getBoundingClientRect();
  const pointerType = navigator.maxTouchPoints > 0 ? 'touch' : 'mouse';
  for (let i = 0; i < times; i++) {
    advance(Math.floor(random() * 12));
    const places = Array.from({ length: 3 }, () => ({ clientX: left + random() * width, clientY: top + random() * height }));
    const send = (type, place) => canvas.dispatchEvent(new PointerEvent(type, { ...places[place], pointerType, bubbles: true }));
    send('pointermove', 0);
    send('pointerdown', 0);
    send('pointerup', 0);
    for (const place of [0, 1, 2]) send('pointermove', place);
  }
}

/** Runs in the page: the clips go on while the player is away, and he is back with a tap on the patch. */
function goAway(ticks) {
  const { advance, page } = window.pirouella;
  advance(ticks);
  document.dispatchEvent(new Event('pause'));
  advance(30);
  document.dispatchEvent(new Event('resume'));
  if (page.Paused) page.blackpatch.click();
}

/** To and fro over one spot after the other, until all are done. */
async function rub(page, pointer, start) {
  let [x, y] = start;
  await pointer.press(start);
  for (let stroke = 0, spot = ''; stroke < STROKES; stroke++) {
    const task = await page.evaluate(look, [0, 0]);
    if (!task.rubs) break;
    if (task.spot !== spot) stroke = 0;
    spot = task.spot;
    [x, y] = task.place;
    for (const aside of [3, -3]) await pointer.move([x + aside, y]);
    await page.evaluate(() => window.pirouella.advance(1));
  }
  await pointer.release();
}

/** Runs in the page: lets time pass until there is something to do, and finds the place for it. */
function look([patience, wait]) {
  const { state, advance, draw, hit, task } = window.pirouella;

  /** The middle of all points at which a part is drawn, or the one next to it. */
  const middle = (part) => {
    const points = [];
    for (const step of [12, 3]) {
      for (let x = step / 2; x < 800 && (step === 12 || !points.length); x += step)
        for (let y = step / 2; y < 480; y += step) if (hit(part, x, y)) points.push([x, y]);
      if (points.length) break;
    }
    const mean = [0, 1].map((axis) => points.reduce((sum, point) => sum + point[axis], 0) / points.length);
    const off = ([x, y]) => Math.hypot(x - mean[0], y - mean[1]);
    return points.sort((a, b) => off(a) - off(b))[0];
  };

  let waited = 0;
  for (let tick = 0; tick <= patience; tick++) {
    if (state.levelupDone) return { done: true };
    const asked = task();
    if (asked && ++waited > wait) {
      const { name, on, rubs } = asked;
      const hand = state.currentStep.child('hand');
      if (patience) draw();
      const spot = on.anywhere ? undefined : [on].flat()[0];
      const place = rubs || !hand.currentFrame ? (spot ? middle(spot) : [400, 240]) : hand.display[0].toStage(0, 0);
      return { name: rubs || Array.isArray(on) ? `${name}: ${spot}` : name, place, spot, rubs };
    }
    if (patience) advance(1);
  }
  return {};
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      seed: { type: 'string', default: '1' },
      shots: { type: 'string' },
      film: { type: 'string' },
      every: { type: 'string', default: '15' },
      from: { type: 'string', default: '0' },
      to: { type: 'string', default: '100000' },
      across: { type: 'string', default: '5' },
      area: { type: 'string', default: '0,0,800,480' },
      wait: { type: 'string', default: '0' },
      wild: { type: 'string', default: '0' },
      pause: { type: 'string', default: '0' },
      touch: { type: 'boolean' },
      webkit: { type: 'boolean' },
    },
  });
  const level = Number(positionals[0] ?? 1);
  if (values.shots) mkdirSync(values.shots, { recursive: true });
  const device = { viewport: { width: 800, height: 480 }, ...(values.touch && { isMobile: true, hasTouch: true }) };
  const playIn = async (page) => {
    const numbers = ['every', 'from', 'to', 'across', 'wait', 'wild', 'pause'].map((name) => Number(values[name]));
    const [every, from, to, across, wait, wild, pause] = numbers;
    let endFilm = () => {};
    let jumps = () => [];
    const begin = async () => {
      jumps = await watchFigures(page);
      if (values.film) endFilm = await film(page, values.film, { every, from, to, across, area: values.area.split(',').map(Number) });
    };
    let step = 0;
    const tell = async (name) => {
      console.log(name);
      if (values.shots) await page.screenshot({ path: `${values.shots}/${String(++step).padStart(2, '0')} ${name}.png` });
    };
    try {
      await play(page, level, tell, { wait, wild, pause, begin });
      console.log(`Level ${level} is told to its end.`);
    } catch (error) {
      await page.screenshot({ path: 'build/stuck.png' });
      console.error(`${error.message}. See build/stuck.png`);
      process.exitCode = 1;
    }
    await endFilm();
    for (const jump of await jumps()) console.log(jump);
  };
  await withPage(`?seed=${values.seed}`, device, playIn, values.webkit ? openWebkit : openBrowser);
}

// Plays a level by itself in the real page, as a player does who follows the hand and the bubbles:
// npm run play -- 1 [--seed N] [--wait TICKS] [--shots DIR] [--film DIR [--every TICKS] [--from SECOND] [--to SECOND] [--across N]]
// --wait lets the player hesitate before each press, --shots shows the game at each, --film writes sheets of stills, one every half second.
import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { film } from './film.mjs';
import { withPage } from './serve.mjs';

/** What the picture in a bubble says to press, where no hand points. */
const PICTURES = {
  h_baby1: 'baby1',
  m_Dfrog: 'frog',
  h_baby3: 'hitBaby2',
  m_Dgift1: 'hitDoll1',
  m_Dgift2: 'gift2',
  m_mom1: 'mom1',
  h_Ddoll1: 'hitDoll1',
};

/** A minute in which there is nothing to do is too long. */
const PATIENCE = 1800;

/**
 * Plays from the first hint to the end. Fails where there is no way on.
 * @param {import('playwright-core').Page} page
 * @param {number} level
 * @param {(press: string) => unknown} tell hears of each press before it is made
 * @param {object} options `wait`: for how many ticks the player hesitates; `begin` is called when the clock is held, before the level opens
 */
export async function play(page, level, tell = () => {}, { wait = 0, begin = () => {} } = {}) {
  // The loading display takes all presses until it has gone.
  await page.waitForFunction(() => window.pirouella?.page.preloader_tamsy.hidden, undefined, { timeout: 120_000 });
  await page.evaluate(takeClock);
  await begin();
  await page.evaluate((number) => window.pirouella.start(number), level);
  const byFinger = await page.evaluate(() => navigator.maxTouchPoints > 0);
  for (let last = ''; ; ) {
    const task = await page.evaluate(look, [PICTURES, PATIENCE, wait]);
    if (task.done) return;
    if (task.name === last) throw new Error(`The press for ${task.name} had no effect`);
    if (!task.place) throw new Error(`There is nothing to do after ${last || 'the start'}`);
    last = task.name;
    await tell(task.name);
    const box = await page.locator('#canvas').boundingBox();
    const place = [box.x + (task.place[0] / 800) * box.width, box.y + (task.place[1] / 480) * box.height];
    if (byFinger) await page.touchscreen.tap(...place);
    else await page.mouse.click(...place);
  }
}

/** Runs in the page: from now on time passes only where `look` lets it, so that a level goes the same way each time. Watchers see each tick. */
function takeClock() {
  const tools = window.pirouella;
  const { stage } = tools.page;
  const tick = stage.tick.bind(stage);
  stage.tick = () => {};
  tools.watchers = [];
  tools.advance = (ticks) => {
    for (let i = 0; i < ticks; i++) {
      tick();
      for (const watch of tools.watchers) watch();
    }
  };
}

/** Runs in the page: lets time pass until there is something to press, and finds the place for it. */
function look([pictures, patience, wait]) {
  const { state, advance, hit } = window.pirouella;
  const scene = state.currentStep;
  const hand = scene.child('hand');
  const bubbles = scene.childNames.filter((name) => /^(hint|bubble)[A-Z]$/.test(name)).map((name) => scene.child(name));

  /** The middle of all points at which a part is drawn, or the one next to it. */
  const middle = (part) => {
    const points = [];
    for (let x = 6; x < 800; x += 12) for (let y = 6; y < 480; y += 12) if (hit(part, x, y)) points.push([x, y]);
    const mean = [0, 1].map((axis) => points.reduce((sum, point) => sum + point[axis], 0) / points.length);
    const off = ([x, y]) => Math.hypot(x - mean[0], y - mean[1]);
    return points.sort((a, b) => off(a) - off(b))[0];
  };

  let waited = 0;
  for (let tick = 0; tick < patience; tick++) {
    if (state.levelupDone) return { done: true };
    const carries = state.dragObject?.name ?? '';
    if (carries || bubbles.some((bubble) => bubble.currentLabel === 'canAct')) {
      const picture = pictures[state.nextAction];
      const place = hand.currentFrame ? hand.display[0].toStage(0, 0) : picture && middle(picture);
      const name = [state.nextAction, carries && `with ${carries}`].filter(Boolean).join(' ');
      if (place && ++waited > wait) return { name, place };
    }
    advance(1);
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
      wait: { type: 'string', default: '0' },
    },
  });
  const level = Number(positionals[0] ?? 1);
  if (values.shots) mkdirSync(values.shots, { recursive: true });
  await withPage(`?seed=${values.seed}`, { viewport: { width: 800, height: 480 } }, async (page) => {
    const [every, from, to, across, wait] = ['every', 'from', 'to', 'across', 'wait'].map((name) => Number(values[name]));
    let endFilm = () => {};
    const begin = async () => {
      if (values.film) endFilm = await film(page, values.film, { every, from, to, across });
    };
    let step = 0;
    const tell = async (name) => {
      console.log(name);
      if (values.shots) await page.screenshot({ path: `${values.shots}/${String(++step).padStart(2, '0')} ${name}.png` });
    };
    try {
      await play(page, level, tell, { wait, begin });
      console.log(`Level ${level} is told to its end.`);
    } catch (error) {
      await page.screenshot({ path: 'build/stuck.png' });
      console.error(`${error.message}. See build/stuck.png`);
      process.exitCode = 1;
    }
    await endFilm();
  });
}

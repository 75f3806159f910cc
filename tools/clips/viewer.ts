// The viewer of `npm run clips`: any clip by name, frame by frame, with its labels, children, joints and hit areas.
import { Clip } from '../../src/engine/clip';
import { draw } from '../../src/engine/draw';
import { symbolForm, symbolNames } from '../../src/engine/library';
import type { Part } from '../../src/engine/part';
import { advanceTweens } from '../../src/engine/tween';
import type { View } from './marks';
import { markHits, markJoints, markPart, markStage } from './marks';
import { loadPictures, posed, spread } from './stills';
import { tree } from './tree';

const get = <T extends HTMLElement>(id: string): T => document.getElementById(id) as T;
const canvas = get<HTMLCanvasElement>('view');
const slider = get<HTMLInputElement>('frame');
const search = get<HTMLInputElement>('search');

/** What is shown: the clip was sent to `start`, and has played on for some ticks since. */
let name = '';
let start: number | string = 0;
let ticks = 0;
let root = new Clip({ layers: [] });
let playing = false;
let view: View = { zoom: 1, x: 0, y: 0 };
let pointed: Part | undefined;
const unfolded = new Set<string>();

const clip = (): Clip => root.display[0] as Clip;
const isOn = (mark: string): boolean => get('marks').querySelector<HTMLInputElement>(`[value=${mark}]`)!.checked;

function paint(): void {
  const context = canvas.getContext('2d')!;
  const sharp = devicePixelRatio;
  canvas.width = canvas.clientWidth * sharp;
  canvas.height = canvas.clientHeight * sharp;
  draw(root, context, [view.zoom * sharp, 0, 0, view.zoom * sharp, view.x * sharp, view.y * sharp], 1);
  context.setTransform(sharp, 0, 0, sharp, 0, 0);
  context.globalAlpha = 1;
  if (isOn('stage')) markStage(context, view);
  if (isOn('hits')) markHits(context, root, view);
  if (isOn('joints')) markJoints(context, root, view);
  if (pointed) markPart(context, pointed, view);
}

function show(): void {
  const { currentFrame, totalFrames, currentLabel } = clip();
  slider.max = String(totalFrames - 1);
  slider.value = String(currentFrame);
  get('at').textContent = `${currentFrame} of ${totalFrames - 1}, tick ${ticks}`;
  get('play').textContent = playing ? 'Pause' : 'Play';
  for (const button of get('labels').children) button.classList.toggle('shown', button.textContent === currentLabel);
  if (!playing) {
    const point = (part?: Part) => {
      pointed = part;
      paint();
    };
    get('tree').replaceChildren(...tree(clip(), unfolded, point));
  }
  paint();
}

/** Builds the clip anew, so that every look at a frame begins alike. */
function go(to: number | string, played = 0): void {
  start = to;
  ticks = played;
  pointed = undefined;
  root = posed({ name, frame: start, ticks });
  show();
}

function step(): void {
  ticks++;
  root.tick();
  advanceTweens();
  Clip.settle(root);
  show();
}

function play(on: boolean): void {
  playing = on;
  show();
}

function fit(): void {
  const { left, top, right, bottom } = spread(root);
  const [width, height] = [Math.max(right - left, 20), Math.max(bottom - top, 20)];
  const zoom = Math.min(canvas.clientWidth / width, canvas.clientHeight / height, 6) * 0.9;
  view = { zoom, x: canvas.clientWidth / 2 - (left + width / 2) * zoom, y: canvas.clientHeight / 2 - (top + height / 2) * zoom };
}

function open(): void {
  const wanted = decodeURIComponent(location.hash.slice(1));
  name = symbolForm(wanted) ? wanted : 'Level1';
  get('name').textContent = document.title = name;
  unfolded.clear();
  playing = false;
  go(0);
  fit();
  const labels = Object.keys(clip().labels).map((label) => {
    const button = Object.assign(document.createElement('button'), { type: 'button', textContent: label });
    button.addEventListener('click', () => go(label));
    return button;
  });
  get('labels').replaceChildren(...labels);
  list();
  show();
}

function list(): void {
  const sought = search.value.toLowerCase();
  const found = symbolNames().filter((symbol) => symbol.toLowerCase().includes(sought));
  const isPicture = (symbol: string) => Number('picture' in symbolForm(symbol)!);
  found.sort((a, b) => isPicture(a) - isPicture(b) || a.localeCompare(b, 'en', { numeric: true }));
  get('names').replaceChildren(
    ...found.map((symbol) => {
      const link = Object.assign(document.createElement('a'), { textContent: symbol, href: `#${encodeURIComponent(symbol)}` });
      link.classList.toggle('shown', symbol === name);
      const item = document.createElement('li');
      item.append(link);
      return item;
    }),
  );
}

search.addEventListener('input', list);
slider.addEventListener('input', () => go(Number(slider.value)));
get('marks').addEventListener('change', paint);
get('play').addEventListener('click', () => play(!playing));
get('on').addEventListener('click', step);
get('back').addEventListener('click', () => go(start, Math.max(0, ticks - 1)));
window.addEventListener('hashchange', open);
window.addEventListener('resize', paint);
window.addEventListener('keydown', (event) => {
  if (event.target === search) return;
  const action = { ' ': 'play', ArrowLeft: 'back', ArrowRight: 'on' }[event.key];
  if (!action) return;
  event.preventDefault();
  get(action).click();
});
canvas.addEventListener('wheel', (event) => {
  event.preventDefault();
  const by = Math.exp(-event.deltaY / 400);
  const [x, y] = [event.offsetX, event.offsetY];
  view = { zoom: view.zoom * by, x: x - (x - view.x) * by, y: y - (y - view.y) * by };
  paint();
});
canvas.addEventListener('pointermove', (event) => {
  if (!event.buttons) return;
  view = { ...view, x: view.x + event.movementX, y: view.y + event.movementY };
  paint();
});

await loadPictures();
open();
setInterval(() => playing && step(), 1000 / 30);

// The link server is outside of the game: only an answer of the expected form changes anything, and no server means no request.
import { afterEach, expect, test, vi } from 'vitest';
import { Clip } from '../src/engine/clip';
import { allBtnName } from '../src/promo/link-bar';
import { checkLinkStatus, icons, siteOf } from '../src/promo/links';
import { settings } from '../src/promo/settings';
import { page } from '../src/story/page';

const SERVER = 'https://links.example/';
const [APPLE, AMAZON] = ['apple', 'amazon'].map((store) => `${SERVER}html5/TabImages/${store}_img.png`);
/**
 * The second answer decides about the links. The number 1 turns them off, while '0' and an empty
 * code leave them on.
 */
const off = { adcode: 1 };

const loaded: { src: string; crossOrigin: string; onload: () => void }[] = [];
/**
 * It notes itself when it is made and loads nothing. A test calls onload when the picture is to
 * arrive.
 */
class FakeImage {
  src = '';
  crossOrigin = '';
  onload = () => {};
  constructor() {
    loaded.push(this);
  }
}

const bar = ['BtnFacebook', 'BtnYouTube', 'BtnXQV', 'moreBtn'];

async function ask(...answers: unknown[]) {
  const fetch = vi.fn(async (_: string) => {
    // Each request takes the next answer in turn, and an Error stands for a request that fails.
    // When the answers are used up, the body is undefined.
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return { status: 200, json: async () => answer };
  });
  const window = {};
  // A window that is its own parent is the outermost one, so the game does not appear to run
  // inside a frame.
  vi.stubGlobal('window', Object.assign(window, { parent: window }));
  vi.stubGlobal('location', { href: 'https://games.example/tamsy' });
  vi.stubGlobal('Image', FakeImage);
  vi.stubGlobal('fetch', fetch);
  await checkLinkStatus();
  const screen = new Clip({ layers: bar.map((name) => ({ name, show: { layers: [], frames: 1 } })) });
  page.currentScreen = screen;
  // As the title does: once when it is made, and once on its first tick.
  allBtnName();
  allBtnName();
  return { fetch, screen };
}

// Settings, icons and the page belong to modules that all tests share, and what one answer changed
// would be there for the next test.
afterEach(() => {
  settings.linkServer = '';
  Object.assign(icons, { btn1Img: '', btn2Img: '' });
  page.showLink = true;
  loaded.length = 0;
});

test('without a server nothing is asked', async () => {
  const { fetch } = await ask({});
  expect([fetch.mock.calls.length, loaded.length]).toEqual([0, 0]);
});

const A = 'https://a.example/a.png';
const B = 'https://a.example/b.png';

// An empty address falls back to the usual picture. One that is not https, or no text at all,
// gives none, so just the first picture is loaded. A list, null or a failed request leaves
// everything as it was.
test.each<[what: string, answers: unknown[], showLink: boolean, icons: unknown[]]>([
  ['links on', [{}, { adcode: '0' }], true, [APPLE, AMAZON]],
  ['links off, no picture named', [{}, off], false, [APPLE, AMAZON]],
  [
    'pictures of its own',
    [{ fb_Link: 'true', facebook_icon_link: A, youtube_Link: 'true', youtube_icon_link: B, amazon_logo: 'true' }, off],
    false,
    [A, B],
  ],
  [
    'the store where the others are off',
    [{ ios_logo: 'false', amazon_logo: 'false', playstore_logo: 'true', playstore_icon_link: B }, off],
    false,
    [B, B],
  ],
  ['an empty address', [{ amazon_logo: 'true', amazon_icon_link: '' }, off], false, [APPLE, AMAZON]],
  ['a picture that is not https', [{ youtube_Link: 'true', youtube_icon_link: 'http://a.example/i.png' }, off], false, [APPLE]],
  ['a script in place of a picture', [{ youtube_Link: 'true', youtube_icon_link: 'javascript:alert(1)' }, off], false, [APPLE]],
  ['a picture that is no text', [{ youtube_Link: 'true', youtube_icon_link: { a: 1 } }, off], false, [APPLE]],
  ['a list', [[off]], true, [APPLE, AMAZON]],
  ['nothing', [null], true, [APPLE, AMAZON]],
  ['no network', [new Error('offline')], true, [APPLE, AMAZON]],
  ['an unknown code', [{}, { adcode: '' }], true, [APPLE, AMAZON]],
])('%s', async (_, answers, showLink, icons) => {
  settings.linkServer = SERVER;
  const { screen } = await ask(...answers);
  expect(page.showLink).toBe(showLink);
  expect(loaded.map((image) => image.src)).toEqual(icons);
  // Without this a picture from another server would taint the canvas it is drawn on, and its
  // pixels could no longer be read.
  expect(loaded.every((image) => image.crossOrigin === 'anonymous')).toBe(true);
  // BtnXQV stays in both cases. BtnYouTube and moreBtn are visible just when showLink is false.
  expect(bar.filter((name) => screen.child(name)!.visible)).toEqual(showLink ? ['BtnXQV'] : ['BtnYouTube', 'BtnXQV', 'moreBtn']);
  for (const image of loaded) image.onload();
  // The bar was set up twice, yet the button holds one picture and not two on top of each other.
  expect(screen.child('BtnFacebook')!.display).toHaveLength(1);
});

// The port belongs to the site. A REF counts before the host, from behind its underscore up to the
// next &: the digits in front are dropped.
test.each([
  ['https://games.example:8080/tamsy?a=1', 'games.example:8080'],
  ['https://x.cdn.example/tamsy?REF=12345_games.example&a=1', 'games.example'],
  ['https://x.cdn.example/tamsy', ''],
])('%s is %s', (address, site) => {
  expect(siteOf(address)).toBe(site);
});

// The link server is outside of the game: only an answer of the expected form changes anything, and no server means no request.
import { afterEach, expect, test, vi } from 'vitest';
import { images } from '../src/engine/leaf';
import { checkLinkStatus, siteOf } from '../src/promo/links';
import { settings } from '../src/promo/settings';
import { page } from '../src/story/page';

const SERVER = 'https://links.example/';
const STANDARD = `${SERVER}html5/TabImages/amazon_img.png`;
const off = { adcode: 1 };

const loaded: { src: string; crossOrigin: string; onload: () => void }[] = [];
class FakeImage {
  src = '';
  crossOrigin = '';
  onload = () => {};
  constructor() {
    loaded.push(this);
  }
}

async function ask(...answers: unknown[]) {
  const fetch = vi.fn(async (_: string) => {
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return { status: 200, json: async () => answer };
  });
  const window = {};
  vi.stubGlobal('window', Object.assign(window, { parent: window }));
  vi.stubGlobal('location', { href: 'https://games.example/tamsy' });
  vi.stubGlobal('Image', FakeImage);
  vi.stubGlobal('fetch', fetch);
  await checkLinkStatus();
  return fetch;
}

afterEach(() => {
  settings.linkServer = '';
  page.showLink = true;
  loaded.length = 0;
});

test('without a server nothing is asked', async () => {
  expect(await ask({})).not.toHaveBeenCalled();
});

test.each<[what: string, answers: unknown[], showLink: boolean, icon: string | undefined]>([
  ['links on', [{}, { adcode: '0' }], true, undefined],
  ['links off, no picture named', [{}, off], false, STANDARD],
  ['a picture of its own', [{ youtube_Link: 'true', youtube_icon_link: 'https://a.example/i.png' }, off], false, 'https://a.example/i.png'],
  [
    'the store where the other is off',
    [{ amazon_logo: 'false', playstore_logo: 'true', playstore_icon_link: 'https://a.example/p.png' }, off],
    false,
    'https://a.example/p.png',
  ],
  ['a picture that is not https', [{ youtube_Link: 'true', youtube_icon_link: 'http://a.example/i.png' }, off], false, undefined],
  ['a script in place of a picture', [{ youtube_Link: 'true', youtube_icon_link: 'javascript:alert(1)' }, off], false, undefined],
  ['a picture that is no text', [{ youtube_Link: 'true', youtube_icon_link: { a: 1 } }, off], false, undefined],
  ['a list', [[off]], true, undefined],
  ['nothing', [null], true, undefined],
  ['no network', [new Error('offline')], true, undefined],
  ['an unknown code', [{}, { adcode: '' }], true, undefined],
])('%s', async (_, answers, showLink, icon) => {
  settings.linkServer = SERVER;
  await ask(...answers);
  expect(page.showLink).toBe(showLink);
  expect(loaded.map((image) => image.src)).toEqual(icon ? [icon] : []);
});

test('the picture takes the slot once it is there, and leaves the canvas readable', async () => {
  settings.linkServer = SERVER;
  await ask({}, off);
  expect(images.utube).toBeUndefined();
  loaded[0]!.onload();
  expect(images.utube).toBe(loaded[0]);
  expect(loaded[0]!.crossOrigin).toBe('anonymous');
});

test.each([
  ['https://games.example:8080/tamsy?a=1', 'games.example:8080'],
  ['https://x.cdn.example/tamsy?REF=12345_games.example&a=1', 'games.example'],
  ['https://x.cdn.example/tamsy', ''],
])('%s is %s', (address, site) => {
  expect(siteOf(address)).toBe(site);
});

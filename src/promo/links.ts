// Asks the link server, once, which pictures the site that shows the game wants in the link bar, and whether it allows links.
import { page } from '../story/page';
import type { Answer } from './ask';
import { ask, textOf } from './ask';
import { settings } from './settings';

/** The addresses of the pictures in the first two places of the bar. Empty stands for the server's own, nothing for none. */
export const icons: { btn1Img: string | undefined; btn2Img: string | undefined } = { btn1Img: '', btn2Img: '' };

/** What decides on each: the first of these that the answer calls "true", with the key of its picture. */
const CHOICES = {
  btn1Img: { fb_Link: 'facebook_icon_link', ios_logo: 'ios_icon_link' },
  btn2Img: { youtube_Link: 'youtube_icon_link', amazon_logo: 'amazon_icon_link' },
};

export async function checkLinkStatus(): Promise<void> {
  const { linkServer, portal } = settings;
  const site = siteOf((window === window.parent ? location.href : document.referrer) || portal);
  if (!linkServer || !site) return;
  const links = await ask(`${linkServer}check_access/check_link.php?domain_name=${encodeURIComponent(site)}`);
  if (!links) return;
  icons.btn1Img = choose(links, 'btn1Img');
  icons.btn2Img = choose(links, 'btn2Img');
  const check = await ask(`${linkServer}check_access/check_adstext.php`, new URLSearchParams({ url: textOf(links.web_url) }));
  const code = String(check?.adcode);
  if (code === '0' || code === '1') page.showLink = code === '0';
}

function choose(links: Answer, place: keyof typeof icons): string | undefined {
  const choices = Object.entries(CHOICES[place]);
  let key = choices.find(([flag]) => links[flag] === 'true')?.[1];
  const store = choices[1]![0];
  if (!key && links[store] === 'false' && links.playstore_logo === 'true') key = 'playstore_icon_link';
  if (!key) return icons[place];
  const address = links[key];
  return typeof address === 'string' ? address : undefined;
}

/** The site behind a page's address. A page on a delivery network carries it in `ref`, after six characters of its own. */
export function siteOf(address: string): string {
  if (address.includes('cdn')) return getQueryString('ref', address)?.slice(6) ?? '';
  const host = address.replace('http://', '').replace('https://', '').split(/[/?#]/)[0]!;
  return host === settings.alias.host ? settings.alias.knownAs : host;
}

/** A parameter of an address as it stands there, or null. */
function getQueryString(field: string, url = location.href): string | null {
  return new RegExp(`[?&]${field}=([^&#]*)`, 'i').exec(url)?.[1] ?? null;
}

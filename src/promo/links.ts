// Asks the link server, once, whether the site that shows the game allows links, and which picture it wants in the bar.
import { images } from '../engine/leaf';
import { page } from '../story/page';
import { settings } from './settings';

type Answer = { readonly [key: string]: unknown };

/** The site behind a page's address. A page on a delivery network carries it in `ref`, after six characters of its own. */
export function siteOf(address: string): string {
  if (address.includes('cdn')) return /[?&]ref=([^&#]*)/i.exec(address)?.[1]?.slice(6) ?? '';
  const host = address.replace(/https?:\/\//g, '').split(/[/?#]/)[0]!;
  return host === settings.alias.host ? settings.alias.knownAs : host;
}

export async function checkLinkStatus(): Promise<void> {
  const { linkServer, portal } = settings;
  const site = siteOf((window === window.parent ? location.href : document.referrer) || portal);
  if (!linkServer || !site) return;
  const links = await ask(`${linkServer}check_access/check_link.php?domain_name=${encodeURIComponent(site)}`);
  if (!links) return;
  const url = typeof links.web_url === 'string' ? links.web_url : '';
  const check = await ask(`${linkServer}check_access/check_adstext.php`, new URLSearchParams({ url }));
  const code = String(check?.adcode);
  if (code === '0' || code === '1') page.showLink = code === '0';
  // The bar shows the picture only while links are off.
  if (!page.showLink) loadIcon(iconOf(links));
}

async function ask(address: string, body?: URLSearchParams): Promise<Answer | undefined> {
  try {
    const response = await fetch(address, { method: body ? 'POST' : 'GET', body, credentials: 'omit' });
    const answer: unknown = response.status === 200 && (await response.json());
    return typeof answer === 'object' && answer && !Array.isArray(answer) ? (answer as Answer) : undefined;
  } catch {
    return undefined;
  }
}

function iconOf(links: Answer): unknown {
  const { youtube_Link, amazon_logo, playstore_logo } = links;
  let icon: unknown = '';
  if (youtube_Link === 'true') icon = links.youtube_icon_link;
  else if (amazon_logo === 'true') icon = links.amazon_icon_link;
  else if (amazon_logo === 'false' && playstore_logo === 'true') icon = links.playstore_icon_link;
  return icon === '' ? `${settings.linkServer}html5/TabImages/amazon_img.png` : icon;
}

/** The picture comes from outside: it must be asked for anonymously, or the canvas could no longer be read for hit tests. */
function loadIcon(address: unknown): void {
  if (typeof address !== 'string' || !isSecure(address)) return;
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.onload = () => {
    images.utube = image;
  };
  image.src = address;
}

function isSecure(address: string): boolean {
  try {
    return new URL(address).protocol === 'https:';
  } catch {
    return false;
  }
}

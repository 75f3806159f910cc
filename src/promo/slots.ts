// The two places of the link bar for pictures that come from outside.
import type { Clip } from '../engine/clip';
import { images } from '../engine/images';
import { PicturePart } from '../engine/leaf';
import type { Rect } from '../engine/symbol';
import { icons } from './links';
import { settings } from './settings';

interface Slot {
  readonly icon: keyof typeof icons;
  /** What the link server has for it. */
  readonly standard: string;
  readonly bounds: Rect;
}

const SLOTS: { readonly [button: string]: Slot } = {
  BtnFacebook: { icon: 'btn1Img', standard: 'apple_img', bounds: [-30.5, -29.7, 61, 59.4] },
  BtnYouTube: { icon: 'btn2Img', standard: 'amazon_img', bounds: [-31.1, -30.3, 62.3, 60.6] },
};

/** The address of what each slot shows, or will when it has come. */
const wanted = new WeakMap<Clip, string>();

/** Each slot of a screen shows one picture, or nothing where it does not load. */
export function fillSlots(screen: Clip): void {
  for (const [name, { icon, standard, bounds }] of Object.entries(SLOTS)) {
    const slot = screen.child(name);
    const address = icons[icon] === '' ? `${settings.linkServer}html5/TabImages/${standard}.png` : icons[icon];
    if (!slot || !address || !isSecure(address) || wanted.get(slot) === address) continue;
    wanted.set(slot, address);
    const image = new Image();
    // Asked for without a name, or the canvas could no longer be read for hit tests.
    image.crossOrigin = 'anonymous';
    image.onload = () => {
      if (wanted.get(slot) !== address) return;
      images[address] = image;
      for (const old of [...slot.display]) slot.remove(old);
      slot.add(new PicturePart({ picture: address, bounds }));
    };
    image.src = address;
  }
}

function isSecure(address: string): boolean {
  try {
    return new URL(address).protocol === 'https:';
  } catch {
    return false;
  }
}

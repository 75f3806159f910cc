// The first script that loading brings: what the others share, and the page's part of it.
export { open } from '../boot/open';
export { isLarge, loadPicture, missPicture } from '../engine/pictures';
export { player } from '../engine/sound';

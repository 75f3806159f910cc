// What the game uses of the promotion.
export { loadAd, playAd } from './ads';
export { allBtnLinks, allBtnName, toogleFullScreenBtn } from './link-bar';

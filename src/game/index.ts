// What the page's frame needs of the game.
export { task } from './level/beats';
export { callPause, callUnpause } from './pause';
export { createWelcome, ShowLevelUp, startLevel } from './screens';
export { openStage } from './stage';

// The padlock on the way to the next level, which the ads open.
import { state } from '../story/state';

export const levelupLockUnlock = (): void => state.levelUp?.child('mc')?.child('lockMC')?.gotoAndStop('unlock');

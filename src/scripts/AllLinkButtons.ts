// The third script that loading brings: the links and ads around the game.
import { checkLinkStatus } from '../promo';

void checkLinkStatus();

export { initAd } from '../promo';

// The third script that loading brings: the links and ads around the game.
import { checkLinkStatus } from '../promo/links';
import { UserInfo } from '../promo/user-info';

void new UserInfo().setUserInfo(() => {});
void checkLinkStatus();

export { initAd } from '../promo/ads';
export { toogleFullScreenBtn } from '../promo/link-bar';

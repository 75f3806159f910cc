// What kind of device the page runs on, as far as the game cares.
import type { page } from '../story/page';

type Device = Pick<typeof page, 'detectDevice'> & { isMobile: boolean };

export function deviceOf(userAgent: string): Device {
  const isApple = /iPad|iPhone|iPod/.test(userAgent);
  const isAndroid = /android/i.test(userAgent);
  // Tablets of this maker call themselves desktops.
  const isSafari = userAgent.includes('Safari') && !userAgent.includes('Chrome');
  return {
    detectDevice: isApple || (isSafari && !isAndroid) ? 'IOS' : isAndroid ? 'Android' : 'windows',
    isMobile: isApple || isAndroid || isSafari,
  };
}

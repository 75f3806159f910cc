// The app around the page, where there is one: what it tells, and the ads it can show.

/** `deviceready` comes once; a plain browser never sends any of them. */
export const onShell = (event: 'deviceready' | 'pause' | 'resume', listener: () => void): void =>
  document.addEventListener(event, listener);

export type AdType = 'interstitial' | 'rewardvideo';

/** `failed` ends a preparation as well as a showing. */
export type AdEvent = 'loaded' | 'failed' | 'presented' | 'dismissed';

/** What the app puts on the window as `adPlugin`. */
export interface AdPlugin {
  prepare(type: AdType, options: { unit: string; forChildren: true }): void;
  show(type: AdType): void;
  isOnScreen(): boolean;
  listen(listener: (event: AdEvent, type: AdType) => void): void;
}

declare global {
  interface Window {
    adPlugin?: AdPlugin;
  }
}

// The app around the page, where there is one: what it tells, and the ads it can show.

/** A plain browser never sends any of them. */
export const onShell = (event: 'pause' | 'resume', listener: () => void): void => document.addEventListener(event, listener);

export type AdType = 'interstitial' | 'rewardvideo';

/** `failed` ends a preparation as well as a showing. */
export type AdEvent = 'loaded' | 'failed' | 'will present' | 'present' | 'dismissed';

interface Order {
  /** By this the ad network knows the place for the ad. */
  readonly unit: string;
  readonly forChildren: true;
}

/** What the app puts on the window as `adPlugin`. */
export interface AdPlugin {
  listen(listener: (event: AdEvent, type: AdType) => void): void;
  prepare(type: AdType, order: Order & { readonly autoShow: false }): void;
  /** Tells in a moment whether an interstitial can be shown. */
  isInterstitialReady(answer: (isReady: boolean) => void): void;
  show(type: AdType): void;
  isOnScreen(): boolean;
  /** Below the page, in the middle. */
  createBanner(order: Order & { readonly color: 'black' }): void;
}

declare global {
  interface Window {
    /** The app's `deviceready`, which comes once, perhaps before any script. */
    appIsReady: Promise<unknown>;
    adPlugin?: AdPlugin;
  }
}

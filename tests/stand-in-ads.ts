// Stands in for the app's ad plugin: ads come, show and end when it is told so.
import type { AdEvent, AdPlugin, AdType } from '../src/promo/shell';

export class StandInAds implements AdPlugin {
  private onScreen = false;
  private readonly loaded = new Set<AdType>();
  /** What was asked for, in order. */
  readonly asked: string[] = [];
  private readonly listeners: ((event: AdEvent, type: AdType) => void)[] = [];

  prepare(type: AdType): void {
    this.asked.push(`prepare ${type}`);
  }

  show(type: AdType): void {
    this.asked.push(`show ${type}`);
  }

  createBanner(): void {
    this.asked.push('banner');
  }

  isInterstitialReady(answer: (isReady: boolean) => void): void {
    answer(this.loaded.has('interstitial'));
  }

  isOnScreen(): boolean {
    return this.onScreen;
  }

  listen(listener: (event: AdEvent, type: AdType) => void): void {
    this.listeners.push(listener);
  }

  tell(event: AdEvent, type: AdType): void {
    if (event === 'loaded') this.loaded.add(type);
    else this.onScreen = event === 'present';
    if (event === 'dismissed') this.loaded.delete(type);
    for (const listener of this.listeners) listener(event, type);
  }
}

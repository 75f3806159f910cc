// Stands in for the app's ad plugin: ads come, show and end when it is told so.
import type { AdEvent, AdPlugin, AdType } from '../../src/promo/shell';

export class StandInAds implements AdPlugin {
  onScreen = false;
  /** What was asked for, in order. */
  readonly asked: string[] = [];
  private readonly listeners: ((event: AdEvent, type: AdType) => void)[] = [];

  prepare(type: AdType): void {
    this.asked.push(`prepare ${type}`);
  }

  show(type: AdType): void {
    this.asked.push(`show ${type}`);
  }

  isOnScreen(): boolean {
    return this.onScreen;
  }

  listen(listener: (event: AdEvent, type: AdType) => void): void {
    this.listeners.push(listener);
  }

  tell(event: AdEvent, type: AdType): void {
    if (event !== 'loaded') this.onScreen = event === 'presented';
    for (const listener of this.listeners) listener(event, type);
  }
}

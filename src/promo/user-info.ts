// Where a visitor comes from and plays on. The record stays in the page, and nobody is asked while the service has no address.
import { page } from '../story/page';
import { ask, textOf } from './ask';
import { settings } from './settings';

export class UserInfo {
  ipAddress = '';
  city = '';
  country = '';
  timeZone = '';
  agent = '';
  os = '';
  networkType = '';
  adBlock = '';
  currentGame = '';

  /** Looks the place up, and hands the record over when it is filled. */
  async setUserInfo(callback: (user: UserInfo) => void): Promise<void> {
    const place = settings.geolocation && (await ask(`${settings.geolocation}json/`));
    if (!place) return;
    const { connection } = navigator as { connection?: { effectiveType?: string } };
    this.ipAddress = textOf(place.ip);
    this.city = textOf(place.city);
    this.country = textOf(place.country_name);
    this.timeZone = textOf(place.time_zone);
    this.agent = navigator.appVersion;
    this.os = page.detectDevice;
    this.networkType = connection?.effectiveType ?? '';
    this.adBlock = 'Ad' in window ? 'off' : 'on';
    this.currentGame = page.gameName;
    callback(this);
  }
}

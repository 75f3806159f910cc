// Where the promotion turns to. Nothing is asked of anyone while its setting is empty.

export const settings = {
  /** The https address of the server that knows the partner sites, with a slash at its end. */
  linkServer: '',
  /** The same of a service that tells from where it is asked. */
  geolocation: '',
  /** Stands in for the page's own address where it has none. */
  portal: '',
  /** The link server knows a site by another host than its own. */
  alias: { host: '', knownAs: '' },
  /** By these the ad network knows the game's places for ads. */
  adUnits: { interstitial: '', rewardvideo: '', banner: '' },
};

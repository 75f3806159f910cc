// The music, one piece at a time, which goes on from screen to screen until another begins; and the sound switch.
import { page } from '../story/page';
import { playSound, sounds, stopSound } from '../story/sounds';
import { state } from '../story/state';
import { setSound } from '../story/volume';

/** The pieces by their handles, which the story may stop too. */
const PIECES = {
  welcomeMSC: ['WelcomeSound', 1],
  ingame1MSC: ['IngameSound1', 0.3],
  ingame2MSC: ['IngameSound2', 0.3],
  ingame3MSC: ['IngameSound3', 0.3],
  ingame4MSC: ['IngameSound4', 0.3],
  winMSC: ['WinSound', 1],
} as const;

const isMusic = (handle: string) => handle in PIECES;

const end = (which: (handle: string) => boolean) => {
  for (const handle of Object.keys(sounds).filter(which)) {
    stopSound(sounds[handle]);
    sounds[handle] = undefined;
  }
};

export const stopOtherMusic = (): void => end(isMusic);

/** Ends all that a screen or level left running but the music: laughs, sobs, the toy music player. */
export const stopAllSounds = (): void => end((handle) => !isMusic(handle));

export function startMusic(handle: keyof typeof PIECES): void {
  stopOtherMusic();
  const [id, volume] = PIECES[handle];
  sounds[handle] = playSound(id, true, volume);
}

/** The level's music makes room for another tune, down to a share of its volume, and comes back. */
export function softenMusic(share: number): undefined {
  for (const [handle, [, volume]] of Object.entries(PIECES)) {
    const music = sounds[handle];
    if (music) music.volume = volume * share;
  }
}

/** The music of the level that is prepared or played. */
export const decideMusic = (): void => startMusic(`ingame${page.currentLevel as 1 | 2 | 3 | 4}MSC`);

export function toggleSound(): void {
  page.isSound = !page.isSound;
  setSound();
  showSwitch();
}

/** The title's sound button shows how the switch stands. */
export function showSwitch(): void {
  const button = state.welcome?.child('BtnSound');
  if (!button) return;
  button.child('s1')!.visible = page.isSound;
  button.child('s2')!.visible = !page.isSound;
}

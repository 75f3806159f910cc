// The music: one piece at a time, which goes on from screen to screen until another begins.
import { playSound, sounds, stopSound } from '../story/sounds';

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

export function startMusic(handle: keyof typeof PIECES): void {
  end(isMusic);
  const [id, volume] = PIECES[handle];
  const music = playSound(id, true);
  music.volume = volume;
  sounds[handle] = music;
}

/** Ends all that a screen or level left running but the music: laughs, sobs, the toy music player. */
export const hush = (): void => end((handle) => !isMusic(handle));

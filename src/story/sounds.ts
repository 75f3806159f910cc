// Every sound of the game is played and stopped here. What somebody stops later is kept in `sounds`, under one name for all.
import type { Sound } from '../engine/sound';
import { player } from '../engine/sound';

/** Sounds that run until they are stopped, or that another part of the game may cut short. */
export const sounds: { [handle: string]: Sound | undefined } = {};

/** Plays the sound with that id of the manifest once, or without end; its volume goes from 0 to 1. */
export const playSound = (id: string, loop: unknown = false, volume = 1): Sound =>
  Object.assign(player.play(id, Boolean(loop)), { volume });

export const stopSound = (sound: Sound | undefined): void => sound?.stop();

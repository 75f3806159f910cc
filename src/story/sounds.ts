// Every sound of the game is played and stopped here. What somebody stops later is kept in `sounds`, under one name for all.
import type { Sound } from '../engine/sound';
import { player } from '../engine/sound';

/** Sounds that run until they are stopped, or that another part of the game may cut short. */
export const sounds: { [handle: string]: Sound | undefined } = {};

/** Plays the sound with that id of the manifest once, or without end. */
export const playSound = (id: string, loop: unknown = false): Sound => player.play(id, Boolean(loop));

export const stopSound = (sound: Sound | undefined): void => sound?.stop();

// What happens in a level.
import type { Clip } from '../../engine/clip';

/** Sets up a level's scene, which is new on the stage, and runs its story; `end` is called once, when the story is told. */
export function openLevel(_scene: Clip, _level: number, _end: () => void): void {}

/** The scene is about to leave the stage: takes away what the level listens to outside of it. */
export function closeLevel(): void {}

// What is heard in several levels.
import type { Turn } from './script';

type Sounds = NonNullable<Turn['sounds']>;

export const doorOpens: Sounds = { dooropenSND: ['doorOpenSound'] };
export const doorCloses: Sounds = { doorcloseSND: ['doorCloseSound'] };
/** Until the story hushes `SOUND_CLAP`. */
export const applause: Sounds = { SOUND_CLAP: ['ClapSound', true] };

// Level 3: Tamsy dresses up in her room, and her mom comes to see.
import { claps, heroine, mother } from '../cast';

/** Once her mom is there, her bubble is smaller and higher, and leaves both faces free. */
const besideMom = (x: number, y: number) => ({ x, y, scaleX: 0.8 });
export const tamsy = heroine({
  bubbles: {
    baby1: { x: 234, y: 236 },
    baby2: { x: 394, y: 236 },
    baby3: { x: 412, y: 212 },
    ...Object.fromEntries(['h_Dbow', 'h_Dsandwich1', 'h_baby4'].map((wish) => [wish, besideMom(420, 176)])),
    ...Object.fromEntries(['h_Dsocks', 'h_Dshoe', 'h_Ddoll2'].map((wish) => [wish, besideMom(410, 194)])),
  },
  voices: { clap: claps },
});
export const mom = mother({ bubbles: { mom1: { x: 303, y: 148 }, mom2: { x: 226, y: 146, scaleX: -1 } } });

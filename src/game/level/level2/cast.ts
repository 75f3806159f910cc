// Level 2: Tamsy bathes alone, first in the tub and then on the stool before it.
import { claps, heroine } from '../cast';

export const tamsy = heroine({
  looksRound: false,
  // Below the shelf and beside the showers, so that all she wishes for stays in sight.
  bubbles: {
    baby1: { x: 266, y: 302, scaleX: 1 },
    h_Dsponge: { x: 424, y: 302, scaleX: -1 },
    h_Dshampoo: { y: 340 },
    baby2: { x: 338, y: 292, scaleX: -1 },
    h_Drobe: { y: 334 },
  },
  voices: { clap: claps },
});

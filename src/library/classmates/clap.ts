// The classmates clap. Their other clips come with the ballet class.
import type { ByFrame, ClipForm, Symbols } from '../../engine/symbol';
import { glide, inTurn } from '../pose';

/** The hands meet, and part again. */
const clap = (apart: string, together: string, half: number, last: number): ClipForm => ({
  layers: glide({ 0: apart, [half]: together, [last]: apart }),
});

/** Eyes that blink once a round. */
const blinking = (eyes: string, frames: number): ClipForm => {
  const lids: ByFrame<string> = { 0: eyes, 4: `${eyes}-4`, 7: `${eyes}-7`, 10: `${eyes}-4`, 12: eyes };
  return { layers: inTurn(lids), frames };
};

export const clapping: Symbols = {
  vinaclap: clap('mia.clap', 'mia.win', 6, 11),
  J_clapp: clap('jasmine.clap', 'jasmine.win', 5, 10),
  L_clappwin: clap('laila.win-open', 'laila.win', 5, 11),

  vinagirleyes: blinking('vinagirleyes', 46),
  jaseye01: blinking('jaseye01', 50),
  laylaeye: blinking('laylaeye', 43),
};

// Level 2: the tub that she sits in. Each frame shows her in one state; the story sends the clip from state to state.
import type { Layer, Symbols } from '../../../engine/symbol';
import { free } from '../../../engine/symbol';
import { masks } from '../../art';
import { states } from '../../figure/states';
import { during } from '../../motion';
import { pose } from '../../pose';
import { rest } from '../../scripts';
import { SEAT } from '../figures';

/** The states by frame: label and body. The moods of one dress stand one after the other, for the story steps through them. */
const STATES = [
  ['normal_crown', 'bodyBabynormalsitcap'],
  ['watch_crown', 'bodyBabyhappysitcap'],
  ['tense_crown', 'bodyBabywatchtensesitcap'],
  ['sob_crown', 'bodyBabysobbingsitcap'],
  ['cry_crown', 'bodyBabycrysitnecklacecopy'],
  ['normal_doll', 'bodyBabynormalPAT'],
  ['tense_doll', 'bodyBabywatchtensesitdollcopy'],
  ['sob_doll', 'bodyBabysobbingsit_withdollstep2'],
  ['hand_shower', 'bodyBabyshowercopy'],
  ['Dsoap', 'bodyBabyrubssoap1'],
  ['normal_doll_foam', 'bodyBabynormalPATsoap'],
  ['tense_doll_foam', 'bodyBabywatchtensesitdoll'],
  ['sob_doll_foam', 'bodyBabysobbingsitnecklacedoll'],
  ['Dsponge', 'bodyBabyrubssponge'],
  ['foam_shower', 'bodyBabyshower'],
  ['normal', 'bodyBabynormalsitOPH'],
  ['watch', 'bodyBabyhappysitOPH'],
  ['tense', 'bodyBabywatchtensesitOPH'],
  ['sob', 'bodyBabysobbingsitOPH'],
  ['cry'],
  ['normal_nDress', 'bodyBabynormalsitOPHcopy2'],
  ['watch_nDress', 'bodyBabyhappysitOPHcopy4'],
  ['tense_nDress', 'bodyBabywatchtensesitOPHcopy3'],
  ['sob_nDress', 'bodyBabysobbingsitOPHcopy3'],
  ['cry_nDress'],
  ['head_shower', 'bodyBabynormalshower'],
  ['Dsoap1', 'bodyBabyhappysitOPHcopy7'],
  ['laugh_bubble', 'bodyBabylaughsitOPHcopy6'],
  ['blow_bubble', 'bodyBabylaughsitOPHcopy7'],
  ['water_soap', 'bodyBabynormalshower'],
  ['Dsoap2', 'bodyBabyhappysitOPHcopy8'],
  ['Dshampoo', 'bodyBabyhappysitOPHcopy8'],
  ['rub_anim', 'bodyBabyhappysitOPHcopy8'],
  ['normal_water', 'bodyBabyhappysitOPHcopy8'],
  ['watch_water', 'bodyBabyhappysitOPHcopy9'],
  ['tense_water', 'bodyBabywatchtensesitOPHcopy4'],
  ['sob_water', 'bodyBabysobbingsitOPHcopy4'],
  ['cry_water', 'bodyBabycrysitOPHcopy4'],
  ['foam_shower1', 'bodyBabynormalshower'],
  ['laugh_close'],
  ['blank'],
  ['pick_balloon', 'bodyBabyremovesstarballcopy3'],
  ['call_dog', 'bodyBabyBrunocomehere'],
  ['clap', 'bodyBabyclapingsitcap'],
  [''],
] as const;
const bathing = states(STATES);

/** In her swimsuit she kneels up, so that there is more of her to wash. */
const KNEELING = { ...SEAT, y: SEAT.y - 32 };
const { normal_nDress: first, foam_shower1: last } = bathing.labels;
const inSwimsuit = Object.fromEntries(STATES.slice(first, last! + 1).map(([, clip]) => [clip, KNEELING]));

const washed = pose('Mc_Babysittingstep02-31');
const front = washed[washed.length - 1]!;

/** What lies and grows on her, by its name, and from which state to which it can. */
const onHer = (names: RegExp, from: string, to: string): Layer[] =>
  washed
    .filter(({ name }) => name && names.test(name))
    .map((layer) => ({ ...layer, play: during(bathing.labels[from]!, bathing.labels[to]!, free) }));

/** The lather glows until it is rubbed, as the places for it did before. */
const glows = washed
  .filter(({ name }) => /11$/.test(name ?? ''))
  .map(({ x, y }): Layer => ({ show: 'Hint', x, y, scaleX: 1.5, scaleY: 1.5, play: bathing.on('rub_anim') }));

export const tub: Symbols = {
  Mc_Babysittingstep02: {
    frames: bathing.frames,
    labels: bathing.labels,
    layers: [
      ...pose('Mc_Babysittingstep02-40').slice(0, -1),
      { show: 'dsdscxcvjhkhjuani', name: 'frog', x: 235, y: 0 },
      ...bathing.bodies({ ...SEAT, mask: masks['tub-mask']! }, inSwimsuit),
      ...onHer(/11$/, 'Dshampoo', 'rub_anim'),
      ...glows,
      ...onHer(/F$/, 'Dshampoo', 'foam_shower1'),
      ...onHer(/^foam[1-4]$/, 'Dsoap1', 'Dsoap2'),
      ...onHer(/^foam([5-9]|10)$/, 'Dsoap1', 'foam_shower1'),
      ...onHer(/^(left|top|right)1$/, 'Dshampoo', 'Dshampoo'),
      { show: 'blowing-hands', ...KNEELING, play: bathing.on('blow_bubble') },
      front,
      { show: 'bubbleanimation', name: 'bubble', x: -2, y: -72, play: bathing.on('laugh_bubble', 'blow_bubble') },
    ],
    scripts: { 0: rest },
  },
};

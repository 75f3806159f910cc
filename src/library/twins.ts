// Clips that are another clip under a name of their own: a change to the one is a change to the other.

/** The clips by the one they repeat. */
const TWINS: { readonly [model: string]: string } = {
  // The heroine
  Eyefrontblink_L_Up: 'Eyefrontblin_R_SAide_Up',
  Eyefrontblink_L_Saide: 'Babyst4tense_L_Saide_Here_There_Sadcopyddf',
  Eyefrontblink_R_SAide: 'Babyst4tense_R_Saide_here_ThereSadcopydff',
  Symbol164: 'Symbol92', // open, half closed and closed eyes
  Symbol165: 'Symbol93',
  Symbol166: 'Symbol136',
  Babycrysobingcopysee: 'Babycrysobing',
  teardrop: 'sobingdrop',
  fdfgrrt32copy3few: 'fdfgrrt32', // the thought of rubbing
  Tween6: 'Tween5', // her shadow
  Symbol182: 'Symbol180', // a carried balloon with the letter A
  Tween32: 'Tween52', // the two balloons with the letter A on the wall
  Symbol158: 'Symbol159', // and those with the letter L
  giftcopy4: 'g2', // the wrapped gift of both baths
  bodyBabynormalsitcap: 'bodyBabynormalsitnecklacecopy', // crowned in the tub: her moods, and clapping
  bodyBabyhappysitcap: 'bodyBabyhappysitnecklacecopy',
  bodyBabywatchtensesitcap: 'bodyBabywatchtensesitnecklacecopy',
  bodyBabysobbingsitcap: 'bodyBabysobbingsitnecklacecopy',
  bodyBabyclapingsitcap: 'bodyBabyclapingsitnecklacecopy2',
  bodyBabynormalsitOPH: 'bodyBabynormalsitOPHcopykjh',
  Symbol98copy6: 'Symbol98copy2', // foam
  Symbol98copy7: 'Symbol98copy', // foam

  // The mom: open, half closed and closed eyes, pupils, tense brows
  Symbol191: 'Symbol120 Symbol170',
  Symbol192: 'Symbol122 Symbol171',
  Symbol193: 'Symbol123 Symbol173',
  Symbol194: 'Symbol118 Symbol119 Symbol169',
  Symbol117: 'Symbol110 Symbol113 Symbol114 Symbol115 Symbol116',

  // The dog: open, half closed and closed eyes, pupils, brows
  Symbol252: 'Symbol140 Symbol147 Symbol248',
  Symbol251: 'Symbol141 Symbol148 Symbol249',
  Symbol250: 'Symbol142 Symbol149',
  Symbol145: 'Symbol143 Symbol144 Symbol139 Symbol244 Symbol245 Symbol246 Symbol247',
  Symbol257: 'Symbol146 Symbol253 Symbol254 Symbol255 Symbol256',

  // Mia: open, half closed and closed eyes, pupils
  Symbol125: 'Symbol133',
  Symbol128: 'Symbol134',
  Symbol129: 'Symbol135',
  Symbol130: 'Symbol132',

  // Jasmine: half closed eyes
  Symbol102: 'Symbol100',

  // What thought pictures are put together from: Tamsy, her mom, the dog, her things
  Babyface1pony_1: 'Babyface1pony',
  Babymouth01_1: 'Babymouth01',
  hand: 'hand_2',
  legfull01: 'legfull01copy',
  B_leg3_1: 'B_leg3',
  motherfacecopy2: 'motherfacecopy2_1',
  mouthmcopy: 'mouthmcopy_1',
  hand_1: 'hand_3',
  mh1copy: 'mh1copy_1',
  mh2copy2_1: 'mh2copy2',
  mh5: 'mh5_1',
  mh6copy2: 'mh6copy2_1',
  balerinamusictoycopy_1: 'balerinamusictoycopy',
  mc_bothearringsstep3: 'mc_bothearringsstep3_1',
  jewellarbox: 'jewellarbox_1',
  fedfew: 'fedfew_1',
  fege: 'fege_1',
  shoeq: 'shoeq_1',

  // The button "next", and two letters
  Symbol44copy: 'Symbol44',
  textm1copybgujlk: 'textm1',
  textb21copy: 'textb21',
};

export const twins: ReadonlyMap<string, string> = new Map(
  Object.entries(TWINS).flatMap(([model, names]) => names.split(' ').map((name) => [name, model] as const)),
);

// Level 1: the tub that she sits in. Each frame shows her in one state; the story sends the clip from state to state.
import type { Script, Symbols } from '../../../engine/symbol';
import { free } from '../../../engine/symbol';
import { masks } from '../../art';
import { states } from '../../figure/states';
import { during } from '../../motion';
import { pose } from '../../pose';
import { SEAT } from '../figures';

/**
 * The states by frame: label and body. Moods that the heroine climbs while she waits stand one after the other:
 * normal, watch where there is one, tense, sob.
 */
const bathing = states([
  [''],
  ['blank'],
  ['normal_pony', 'bodyBabynormalsit'],
  ['watch_pony', 'bodyBabyhappysit'],
  ['tense_pony', 'bodyBabywatchtensesit'],
  ['sob_pony', 'bodyBabysobbingsit'],
  ['cry_pony'],
  ['normal', 'bodyBabynormalsitOPH'],
  ['watch', 'bodyBabyhappysitOPH'],
  ['tense', 'bodyBabywatchtensesitOPH'],
  ['sob', 'bodyBabysobbingsitOPH'],
  ['cry'],
  ['laugh', 'bodyBabylaughsitOPH'],
  ['laugh1', 'bodyBabylaughsitOPH'],
  ['laugh3', 'bodyBabylaughsitOPH'],
  ['', 'bodyBabynormalshower'],
  ['mom_throw_water', 'bodyBabynormalmomthrowwater'],
  ['throw_water', 'bodyBabynormaltamsythrowwater'],
  ['Dsoap', 'bodyBabynormalholdsoap'],
  ['search_soap', 'bodyBabynormalsearchingsoap'],
  ['search_loop', 'bodyBabynormalsearching'],
  ['got_ballToy1', 'bodyBabyremovescoin'],
  ['i_got_ballToy1', 'bodyBabysaysmomgotcoin'],
  ['normal_ballToy1', 'bodyBabynormalcoin'],
  ['tense_ballToy1', 'bodyBabywatchtensecoin'],
  ['sob_ballToy1', 'bodyBabysobbing1'],
  ['laugh_ballToy1', 'bodyBabylaugh1'],
  ['look_mom_ballToy1', 'bodyBabynormallook_mom1step1'],
  ['ok_ballToy1', 'bodyBaby0kcopy'],
  ['got_crown', 'bodyBabyremovesstarball'],
  ['', 'bodyBabynormalstarballlaugh'],
  ['normal_crownH', 'bodyBabynormalstarball'],
  ['tense_crownH', 'bodyBabywatchtensestarball'],
  ['sob_crownH', 'bodyBabyhappystarballsobbing'],
  ['normal_crown', 'bodyBabynormalsitcap'],
  ['watch_crown', 'bodyBabyhappysitcap'],
  ['tense_crown', 'bodyBabywatchtensesitcap'],
  ['sob_crown', 'bodyBabysobbingsitcap'],
  ['cry_crown'],
  ['look_up_crown', 'bodyBabylookup'],
  ['search_loop_crown', 'bodyBabynormalsearching11'],
  ['got_lizard', 'tamsylizardtoyani'],
  ['got_ballToy2', 'bodyBabyremovescoin_withcrown'],
  ['start_ballToy2', 'bodyBabyflyingtoy'],
  ['laugh_crown1', 'bodyBabyclapingsitnecklacecopy'],
  ['laugh_crown', 'bodyBabylaughsitcap'],
  ['end_laugh', 'bodyBabylaughsitcapcopy'],
  ['give_gift1', 'bodyBabyGivemegift'],
  ['open_gift', 'bodyBabygiftani'],
  ['think1', 'bodyBabynormalPATcopy2'],
  ['normal_doll', 'bodyBabynormalPAT'],
  ['tense_doll', 'bodyBabywatchtensesitdollcopy'],
  ['sob_doll', 'bodyBabysobbingsit_withdollstep2'],
  ['laugh_doll', 'bodyBabylaughsitcapcopy2'],
  ['look_mom_doll', 'bodyBabynormalPATcopy'],
  ['', 'bodyBaby0k'],
  ['yes_doll', 'bodyBaby0k'],
  ['wrongO', 'bodyBabyremovesgreenleaveswrong'],
  ['wrongM', 'bodyBabyremovesgreenleaveswrongM'],
  ['wrongF', 'bodyBabywrongsmileyface'],
  ['balloonB', 'bodyBabyremovesgreenleavesrightR'],
  ['normal_balloonB', 'bodyBabyremovesgreenleaves_Normal'],
  ['tense_balloonB', 'bodyBabyBtense'],
  ['sob_balloonB', 'bodyBabyBsobbing'],
  ['balloonA1', 'bodyBabyremovesgreenleavesright'],
  ['balloonA2', 'bodyBabyremovesgreenleavesright'],
  ['normal_balloonA', 'bodyBabyanormal'],
  ['tense_balloonA', 'bodyBabyatense'],
  ['sob_balloonA', 'bodyBabyasobbing'],
  ['balloonL1', 'bodyBabyremovesgreenleavesrightE'],
  ['balloonL2', 'bodyBabyremovesgreenleavesrightE'],
  ['normal_balloonL', 'bodyBabyLnormal'],
  ['tense_balloonL', 'bodyBabyLtense'],
  ['sob_balloonL', 'bodyBabyLsobbing'],
  ['balloonE', 'bodyBabyremovesgreenleavesrightN'],
  ['normal_balloonE', 'bodyBabyEnormal'],
  ['tense_balloonE', 'bodyBabyEtense'],
  ['sob_balloonE', 'bodyBabyEsobbing'],
  ['balloonR', 'bodyBabyremovesgreenleavesrightr1'],
  ['normal_balloonR', 'bodyBabyRnormal'],
  ['tense_balloonR', 'bodyBabyRtense'],
  ['sob_balloonR', 'bodyBabyRsobbing'],
  ['balloonI', 'bodyBabyremovesgreenleavesrightI'],
  ['normal_balloonI', 'bodyBabyInormalcopy'],
  ['tense_balloonI', 'bodyBabyItense'],
  ['sob_balloonI', 'bodyBabyIsobbing'],
  ['balloonN', 'bodyBabyremovesgreenleavesrightN_1'],
  ['normal_balloonN', 'bodyBabyNnormal'],
  ['tense_balloonN', 'bodyBabyNtense'],
  ['sob_balloonN', 'bodyBabyNsobbing'],
  ['clap_crown', 'bodyBabyclapingsitcap'],
  ['hurray_crown', 'bodyBabyhurray'],
  ['yes_yes', 'bodyBabyyes'],
  ['look_mom_crown', 'bodyBabynormalsitcap_look_mom1step1'],
  ['ok_crown', 'bodyBaby0kcopy2'],
  ['think_crown', 'bodyBabythinkinganimation'],
  ['look_wall', 'bodyBabynormallookingatwall'],
  ['look_mom_sad', 'bodyBaby_sadlookingatmomstep1'],
  ['search_burst', 'bodyBabyremovesstarballcopy2'],
  ['splash', 'bodyBabysplashinganimstep1copy2'],
]);

/** All taps on the tub reach its own areas. */
const rest: Script = (clip) => {
  // The frames are states and no animation, so a clip that played on from here would run through
  // blank and then through her moods one after the other. The table gives this script to frames 0
  // and 1 only, so whoever sends the clip to a later state has to make it stand there.
  clip.stop();
  // The areas named baby and head1 are children of this clip and get no taps of their own while
  // this is false. They first appear at frame 2, so setting it at frames 0 and 1 has them ready in
  // time for a clip that comes through either.
  clip.mouseChildren = true;
};

/**
 * The last layer of the pose is the part that stands before her, and reversing brings it to the
 * head of the list. With layers a, b, c the list becomes c, b, a, so front is c and behind is b,
 * a; the second reverse, in the clip below, restores a, b. That reverse changes behind in place,
 * so it may run only once: another use of behind would have to take the order it finds then.
 */
const [front, ...behind] = pose('Mc_Babysittingnightdresscopy-1').reverse();

/**
 * Layers are drawn from first to last, so she sits between the back of the tub and its front,
 * while the slapping hands, their water and the tap areas come after the front. Her bodies, the
 * hands and the water share SEAT, which keeps them aligned when the seat moves. The slapped layer
 * has no play range, so it is there to be found by name in whichever state the tub is. The area
 * baby starts at 2 to pass over the two rows without a body and ends at the last index, frames -
 * 1. The area head1 ends at cry, which is frame 11, so from laugh on only baby is left.
 */
export const tub: Symbols = {
  Mc_Babysittingnightdresscopy: {
    frames: bathing.frames,
    labels: bathing.labels,
    layers: [
      ...behind.reverse(),
      // The scare has its own water.
      ...bathing.bodies({ ...SEAT, mask: masks['tub-mask']! }, { tamsylizardtoyani: { name: 'b1', mask: undefined } }),
      { show: 'dsdscxcvjhkhjuani', name: 'frog', x: 235, y: 0 },
      front!,
      { show: 'bsplashinghand', ...SEAT, play: bathing.on('splash') },
      { show: 'slapped', name: 'slapped', ...SEAT },
      { show: 'thrlizardtoy', name: 'frog11', ...SEAT, play: bathing.on('got_lizard') },
      { show: 'hitForSoundBnMusic', name: 'baby', x: -3, y: -72, scaleX: 2.6, scaleY: 4.1, play: during(2, bathing.frames - 1, free) },
      { show: 'hitForSoundBnMusic', name: 'head1', x: -3, y: -150, scaleX: 3.5, scaleY: 2.7, play: during(2, bathing.labels.cry!, free) },
    ],
    scripts: { 0: rest, 1: rest },
  },
};

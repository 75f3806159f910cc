// Level 1: Tamsy's bath. Her mom sits by the tub, treasures lie in the water, and the word on the wall lacks letters (`letters.ts`).
import { anyPlace, take } from '../../engine/random';
import { playSound, sounds, stopSound } from '../../story/sounds';
import { state } from '../../story/state';
import { burst, reveal } from './answers';
import type { Beat, Script } from './beats';
import { endLevel } from './beats';
import { claps, giggle, giggles, mom, momLaughs, tamsy } from './cast';
import { after } from './clock';
import { LETTERS, letterBeats, letterCues, prepareLetters, randomBalloonHint, searchOn } from './letters';
import { at } from './scene';

/**
 * Plays the bath as a chain that swings between two tables: a beat answers a tap, pick or drop,
 * often by starting an animation, and a cue carries on from there with a pose, a sound or the next
 * wish. Most links are names, so renaming a beat means following it through both tables. A wish
 * asked for without a name leans on the `next` of the beat before it; beats written out here
 * without a `next` go on through a named ask, `showRandomHint` or `randomBalloonHint`. `prepare`
 * has to fill `state.randArray` before the first of those random wishes is drawn.
 */
const hide = (...parts: string[]) => {
  for (const part of parts) at(part).visible = false;
};

/** She goes into the tub. */
const splash = () => {
  burst('splash', 320, 282);
  playSound('WaterMovement');
};

/** Her bubble grows beside her head: in the tub, or above it while she kneels there after the scare. */
function bubble(x: number, y: number): void {
  Object.assign(tamsy.bubble, { x, y });
}
/**
 * The usual place, set again whenever she is put into the tub. `lizardScared` moves the bubble to
 * 238, 208, two to the left and six up, and it would stay there if `h_baby3` did not call this.
 */
const bubbleInTub = () => bubble(240, 214);

/** She searches the water. What she finds hangs on the beat that follows, which the search itself looks at. */
function search(next: string): Beat {
  return {
    point: 'water1',
    next,
    tap: {
      on: 'water1',
      do: () => {
        // The label of her current pose decides how she searches. In `normal_crown`, as before
        // `h_water3` and `h_water4`, `searchOn` takes over; in `normal`, as before `h_water1` and
        // `h_water2`, she bends down and her mom laughs. A missing clip or label also ends in the
        // second branch, because the optional chain then yields undefined. Renaming a pose so that
        // it gains or loses "crown" changes the search.
        if (tamsy.clip?.currentLabel?.includes('crown')) searchOn();
        else {
          tamsy.show('search_soap');
          mom.laugh('laugh', momLaughs, () => mom.show('look_baby2'));
        }
      },
    },
  };
}

/** The mom's first two wishes come in any order, then the soap. */
function showRandomHint(): void {
  state.randomCnt++;
  // Reached three times in a run: from `h_openHair` with two wishes left, then after the first
  // wish with one, and after the second with none, which leads to the soap. This works because
  // `take` removes the wish it returns; otherwise the list would never run empty.
  if (state.randArray.length) {
    mom.settle('normal');
    mom.ask(take(state.randArray, anyPlace(state.randArray)));
  } else {
    tamsy.show('normal');
    tamsy.ask('h_Dsoap');
  }
}

const beats: Script['beats'] = {
  // Into the tub, and a water fight
  h_baby1: {
    pick: { from: 'baby1', carry: 'Dbaby', point: 'drop_baby2' },
    drop: {
      on: 'hitBaby2',
      // The bubble is placed and she enters `baby2` before `ask`, so the wish for `h_openHair`
      // appears with her already in the tub.
      do: () => {
        bubbleInTub();
        splash();
        tamsy.enter('baby2', 'normal_pony');
        tamsy.expect();
        tamsy.ask();
      },
    },
    next: 'h_openHair',
  },
  h_openHair: {
    point: 'head',
    tap: {
      on: 'baby2.head1',
      do: () => {
        reveal('clip');
        playSound('starAppear');
        tamsy.show('normal');
        showRandomHint();
      },
    },
  },
  m_water1: {
    point: 'water1',
    tap: {
      on: 'water1',
      // Nothing is asked here, since both are still throwing and being splashed. The cue
      // `momThrowWater` asks once her laugh is over, and that bare ask finds `h_baby2` through the
      // `next` below.
      do: () => {
        mom.show('throw_water');
        tamsy.show('mom_throw_water');
      },
    },
    next: 'h_baby2',
  },
  h_baby2: {
    point: 'give_baby22',
    tap: {
      on: 'hitBaby2',
      do: () => {
        tamsy.show('throw_water');
        mom.show('baby_throw_water');
      },
    },
  },
  m_Dlighter: {
    point: 'pick_lighter',
    pick: { from: 'lighter', carry: 'Dlighter', point: 'drop_lighter' },
    drop: {
      on: 'hitCandle',
      // The candle goes through its frames in two steps: 1 here, while the lighter is at work, and
      // 2 in `candleDone`, which also brings the lighter back and draws the next wish.
      do: () => {
        mom.show('look_baby2');
        at('candle').gotoAndStop(1);
        sounds.LighterSND = playSound('LighterSound');
      },
    },
  },
  h_Dsoap: {
    point: 'pick_soap',
    pick: { on: 'soap', carry: 'Dsoap', point: 'give_baby2', do: () => at('soap').gotoAndStop(1) },
    drop: { on: 'hitBaby2', do: () => tamsy.show('Dsoap') },
    next: 'h_water1',
  },

  // Treasures in the water
  h_water1: search('h_water2'),
  h_water2: search('h_Dcrown'),
  h_Dcrown: {
    point: 'crown',
    pick: { on: 'hitBaby2', carry: 'Dcrown', point: 'drop_crown', do: () => tamsy.show('normal') },
    drop: {
      on: 'baby2',
      do: () => {
        tamsy.show('look_up_crown');
        mom.relax();
      },
    },
    next: 'h_water3',
  },
  h_water3: search('m_Dfrog'),
  m_Dfrog: {
    pick: { from: 'frog', carry: 'Dfrog', point: 'drop_frog' },
    drop: {
      on: 'water1',
      // `prepare` hid the frog in the tub, so it has to be revealed before it plays from its first
      // frame. Her wish to be lifted out waits in the callback of the laugh.
      do: () => {
        reveal('baby2.frog').gotoAndPlay(0);
        mom.show('look_baby2');
        tamsy.laugh('laughA', giggles, () => {
          tamsy.settle('normal');
          tamsy.ask();
        });
      },
    },
    next: 'h_baby3',
  },
  h_baby3: {
    pick: {
      on: 'hitBaby2',
      from: 'baby2.baby',
      carry: 'Dbaby',
      point: 'drop_baby2',
      do: () => {
        at('Dbaby').gotoAndStop(1);
        hide('baby2.b1.b2', 'baby2.b1.b3'); // all of her, and her legs in the water
        mom.expect();
      },
    },
    drop: {
      on: 'hitBaby2',
      // Mirrors the drop of `h_baby1`, but she comes back in `normal_crown`, because she has worn
      // the crown since `h_Dcrown`. That pose also makes the search in `h_water4` go through
      // `searchOn`.
      do: () => {
        bubbleInTub();
        splash();
        tamsy.enter('baby2', 'normal_crown');
        tamsy.expect();
        tamsy.ask();
        mom.relax();
      },
    },
    next: 'h_water4',
  },
  h_water4: search('m_Dgift1'),

  // The first gift
  m_Dgift1: {
    pick: { on: 'hitDoll1', from: 'gift1', carry: 'Dgift1', point: 'give_baby2' },
    drop: {
      on: 'hitBaby2',
      do: () => {
        mom.show('look_baby2');
        tamsy.show('open_gift');
      },
    },
    next: 'think1',
  },
  h_Ddoll: {
    point: 'doll',
    pick: {
      on: 'hitBaby2',
      carry: 'Ddoll',
      point: 'drop_doll1',
      // She stops holding the doll as soon as it is picked up, so it is not seen both in her arms
      // and under the pointer.
      do: () => {
        tamsy.show('normal_crown');
        mom.expect();
      },
    },
    drop: {
      on: 'hitDoll1',
      // From here the letters set the pace: `randomBalloonHint` picks what comes next, which is
      // why this beat has no `next`.
      do: () => {
        reveal('doll1');
        randomBalloonHint();
      },
    },
  },

  ...letterBeats,

  // After the second letter the mom tries on the crown
  m_Dcrown: {
    point: 'crownM',
    pick: { on: 'hitBaby2', carry: 'Dcrown', point: 'mom1', do: () => tamsy.settle('normal') },
    drop: {
      on: 'mom1',
      // The crown changes heads in one step, and she asks at once for `h_balloonBurst` while still
      // looking sad. The crown comes back only in `m_Dcrown1`, which `dntGetAngry` asks for by
      // name.
      do: () => {
        mom.show('normal_crown');
        tamsy.show('look_mom_sad');
        sounds.SOUND_GRR = playSound('TamsyGrrrr');
        tamsy.ask();
      },
    },
    next: 'h_balloonBurst',
  },
  h_balloonBurst: {
    point: 'give_baby22',
    tap: {
      on: 'hitBaby2',
      do: () => {
        tamsy.show('search_burst');
        mom.expect();
      },
    },
  },
  m_Dcrown1: {
    point: 'crownB',
    pick: { on: 'mom1', from: 'mom1.crown', carry: 'Dcrown', point: 'drop_crown', do: () => mom.show('normal') },
    drop: {
      on: 'hitBaby2',
      do: () => {
        tamsy.show('splash');
        mom.laugh('laugh', momLaughs);
      },
    },
  },

  // The second gift, and the mom has to go
  m_Dgift2: {
    pick: { from: 'gift2', carry: 'Dgift2', point: 'give_mom1' },
    drop: {
      on: 'mom1',
      do: () => {
        tamsy.show('look_mom_crown');
        mom.show('normal_gift2');
      },
    },
    next: 'm_openDoor',
  },
  m_openDoor: {
    point: 'openDoor',
    tap: {
      on: 'door',
      do: () => {
        at('door').gotoAndStop(1);
        sounds.dooropenSND = playSound('doorOpenSound');
        mom.show('normal');
        mom.ask();
      },
    },
    next: 'm_mom1',
  },
  m_mom1: {
    pick: { from: 'mom1', carry: 'Dmom', point: 'drop_mom2' },
    drop: {
      on: 'hitMom2',
      // Her mom is first put in as `mom2`, and the inner clip starts from frame 2 after a delay of
      // 10, together with its sound. `momGone` later hides `mom2` and stops that same sound
      // through `sounds.AppearSND`.
      do: () => {
        mom.enter('mom2');
        after('isCan2', 10, () => {
          at('mom2.m1').gotoAndPlay(2);
          sounds.AppearSND = playSound('appearSound');
        });
      },
    },
    next: 'h_Ddoll1',
  },
  h_Ddoll1: {
    pick: { on: 'hitDoll1', from: 'doll1', carry: 'Ddoll', point: 'give_baby2' },
    drop: {
      on: 'hitBaby2',
      // The last step of the level. `endLevel` is handed over as the callback of the laugh, not
      // called here, so the level does not close before she has laughed.
      do: () => {
        tamsy.show('normal_doll');
        after('isCan4', 15, () => {
          tamsy.calm();
          tamsy.laugh('end_laugh', giggles, endLevel);
        });
      },
    },
    next: '',
  },
};

/** What follows when an animation has come to its end. */
const cues: Script['cues'] = {
  momThrowWater: () =>
    tamsy.laugh('laugh', giggle, () => {
      tamsy.settle('normal');
      tamsy.ask();
    }),
  // Both laugh at once, but only her laugh carries the callback, so the next wish is drawn a
  // single time.
  babyThrowWater: () => {
    mom.laugh('laugh', momLaughs);
    tamsy.laugh('laugh1', giggle, () => {
      tamsy.show('normal');
      mom.show('look_baby2');
      showRandomHint();
    });
  },
  candleDone: () => {
    at('candle').gotoAndStop(2);
    reveal('lighter');
    mom.show('normal');
    showRandomHint();
  },
  soapDropped: () => {
    tamsy.settle('normal');
    tamsy.ask();
  },

  // The ball toy
  gotBallToy1: () => {
    tamsy.settle('normal_ballToy1');
    mom.show('yes_dear');
  },
  yesDear: () => {
    tamsy.show('ok_ballToy1');
    mom.show('look_baby2');
    reveal('ballToy11');
  },
  OKBallToy1: () =>
    tamsy.laugh('laugh3', giggles, () => {
      tamsy.settle('normal');
      tamsy.ask();
    }),

  // The crown
  gotCrown: () => {
    tamsy.settle('normal_crownH');
    tamsy.ask();
  },
  lookCrownDone: () =>
    tamsy.laugh('laugh_crown', giggles, () => {
      tamsy.settle('normal_crown');
      tamsy.ask();
    }),

  // The wind-up frog: until she is lifted out, she kneels in the scene of the scare
  lizardScared: () => {
    // Must come before the next wish that she makes herself, which is the one in the drop of
    // `m_Dfrog`; the bubble then stands beside her head in this scene.
    bubble(238, 208);
    tamsy.settle('normal');
    mom.show('dnt_scare');
  },
  dntGetScared: () => {
    tamsy.settle('normal');
    mom.show('normal');
    mom.ask();
  },

  // The flying toy
  startedBallToy2: () => {
    reveal('fly_doll').gotoAndPlay(12);
    sounds.SOUND_FLY1 = playSound('FlySound', true);
    // Two waits in a row: the laugh ends first, then a delay of 15 passes in `normal_crown` before
    // she asks for the gift with `give_gift1`.
    tamsy.laugh('laugh_crown1', claps, () => {
      tamsy.show('normal_crown');
      after('isCan1', 15, () => {
        tamsy.show('give_gift1');
        mom.show('look_baby2');
      });
    });
  },

  // The doll in the gift
  giveMeGift1: () => {
    tamsy.settle('normal_crown');
    mom.show('normal');
    mom.ask();
  },
  // `m_Dgift1` names `think1` as its `next`, which is no beat in this table. So the way on runs
  // through cues: `think1Done`, `shallVPlay`, `lookAtWall`, and at last `saidOK`, which has to
  // name `h_Ddoll` itself.
  gift1Opened: () => {
    tamsy.show('think1');
    tamsy.think();
  },
  think1Done: () => {
    tamsy.closeBubble();
    tamsy.laugh('laugh_doll', giggles, () => {
      tamsy.show('normal_doll');
      after('isCan1', 10, () => {
        tamsy.show('look_mom_doll');
        mom.show('one_gift');
      });
    });
  },
  shallVPlay: () => {
    tamsy.show('look_wall');
    mom.show('look_baby2');
  },
  lookAtWall: () => tamsy.show('yes_doll'),
  saidOK: () => {
    stopSound(sounds.yesSND);
    tamsy.settle('normal_doll');
    tamsy.ask('h_Ddoll');
  },

  ...letterCues,

  // The mom with the crown
  burstBalloon: () => {
    tamsy.settle('tense');
    mom.show('dnt_angry');
  },
  dntGetAngry: () => {
    mom.show('normal_crown');
    mom.relax();
    mom.ask('m_Dcrown1');
  },
  // Ends the detour with the crown and returns to the letters. The mom's laugh is stopped first,
  // as she changes to `look_baby2` at once.
  splashDone: () => {
    stopSound(sounds.SOUND_LAUGHM);
    mom.show('look_baby2');
    randomBalloonHint();
  },

  // The second gift and the farewell
  niceBaby: () => {
    tamsy.settle('normal_crown');
    mom.show('normal');
    mom.ask();
  },
  hereUrGift2: () => {
    reveal('gift3');
    mom.show('i_wl_b_back');
  },
  iWlBBack: () => {
    tamsy.settle('ok_crown');
    mom.show('look_baby2');
  },
  saidOKCrown: () => {
    stopSound(sounds.SOUND_OK);
    tamsy.settle('normal_crown');
    mom.show('normal');
    mom.ask();
  },
  // Clears away the mom before the delay of 10, so Tamsy is alone when she starts to think.
  // `thinkCDone` then asks for `h_Ddoll1`, found through the `next` of `m_mom1`.
  momGone: () => {
    hide('mom2');
    stopSound(sounds.AppearSND);
    tamsy.settle('normal_crown');
    after('isCan2', 10, () => tamsy.show('think_crown'));
  },
  thinkCDone: () => {
    tamsy.settle('normal_crown');
    tamsy.ask();
  },
};

/**
 * The keys of `cast` match the first letters of the beat names: `h_` beats are asked for by Tamsy
 * and `m_` beats by her mom. The first list in `things` holds the nine names that the beats above
 * use as `carry`.
 */
export const level1: Script = {
  cast: { h: tamsy, m: mom },
  things: [
    ...['Dlighter', 'Dcrown', 'Dfrog', 'Ddoll', 'Dbaby', 'Dmom', 'Dgift1', 'Dgift2', 'Dsoap'],
    ...['DballoonA1', 'DballoonB', 'DballoonL1', 'DballoonA2', 'DballoonE', 'DballoonR', 'DballoonN', 'DballoonL2', 'DballoonI'],
    ...['baby1', 'baby2', 'mom1', 'soap', 'frog', 'gift1', 'gift2', 'lighter', 'water1', 'door'],
  ],
  areas: [...LETTERS.map((letter) => `hitD${letter}`), 'hitDoll1', 'hitCandle', 'hitBaby2', 'hitMom2', 'water1'],
  prepare: () => {
    // Filled anew at each preparation, since `showRandomHint` empties it during play. With an
    // empty list the story would skip the water fight and the candle and go straight to the soap.
    state.randArray = ['m_water1', 'm_Dlighter'];
    tamsy.enter('baby1', 'normal');
    mom.enter('mom1', 'normal');
    at('baby2').gotoAndStop('blank');
    hide('mom2', 'baby2.frog', 'fly_doll', 'ballToy11', 'doll1', 'frog', 'gift3', 'clip');
    prepareLetters();
  },
  start: () => tamsy.ask('h_baby1'),
  beats,
  cues,
};

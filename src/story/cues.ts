// What an animation may tell the story, as a rule on its last frame. The game fulfils it; on a bare clip it goes unheard.

/** A hint bubble has grown to its full size. */
interface Bubbles {
  actHintH(): void;
  actHintM(): void;
  actHintN(): void;
  actHintT(): void;
  actHintJ(): void;
  actHintL(): void;
}

/** What one spot of several set off has come to its end. */
interface Spots {
  shampooDone(): void;
  pinkDone(): void;
  blackDone(): void;
}

export interface Level1Cues {
  // Tamsy
  soapDropped(): void;
  gotBallToy1(): void;
  OKBallToy1(): void;
  gotCrown(): void;
  lookCrownDone(): void;
  lizardScared(): void;
  startedBallToy2(): void;
  giveMeGift1(): void;
  gift1Opened(): void;
  think1Done(): void;
  lookAtWall(): void;
  saidOK(): void;
  saidOKCrown(): void;
  thinkCDone(): void;
  burstBalloon(): void;
  splashDone(): void;
  hurrayDone(): void;
  randomBalloonHint(): void;
  rightObjPick(): void;
  wrongObjDrop(): void;
  babyThrowWater(): void;
  // Mom and candle
  candleDone(): void;
  momThrowWater(): void;
  yesDear(): void;
  dntGetScared(): void;
  shallVPlay(): void;
  tarifDone(): void;
  niceBaby(): void;
  iWlBBack(): void;
  dntGetAngry(): void;
  hereUrGift2(): void;
  momGone(): void;
}

export interface Level2Cues {
  // Tamsy
  shower1Done(): void;
  soap1Done(): void;
  sponge1Done(): void;
  callDog(): void;
  burstBalloon(): void;
  soapGone(): void;
  bubbleDone(): void;
  towel2Done(): void;
  dollWrapped(): void;
  // The dog
  dogCame(): void;
}

export interface Level3Cues {
  // Tamsy
  lookGiftDone(): void;
  think1Done(): void;
  dance1Done(): void;
  lookJBox(): void;
  dog1Come(): void;
  combDone(): void;
  uWantDress(): void;
  saidOK(): void;
  wowMom(): void;
  sandwichDone(): void;
  shoeDone(): void;
  okMom(): void;
  // Music box, dog, and the close-up of her hands
  giftOpened(): void;
  dogCame(): void;
  zoomIn(): void;
  zoomOut(): void;
  // Mom
  momCameIn(): void;
  showBowDone(): void;
  lookingBeautiful(): void;
  picTook(): void;
}

export interface Level4Cues {
  // Tamsy
  behindMom(): void;
  babyHi(): void;
  tamsyWow(): void;
  keptHandWaistH(): void;
  dntWantDance(): void;
  drinkDone(): void;
  /** She stands on her toes, and so do all. */
  onToes(): void;
  lookRibbon(): void;
  letMeShow(): void;
  ribbonDone(): void;
  tookInFrontH(): void;
  tapDoneH(): void;
  dance2Done(): void;
  spinDone(): void;
  // Mom
  momCameIn(): void;
  daughterH(): void;
  // Teacher
  letsStart(): void;
  mp3Done(): void;
  teacherSaidHi(): void;
  beginDance(): void;
  dntWry(): void;
  scoldHM(): void;
  wellDone(): void;
  gudMrngT(): void;
  followMySteps(): void;
  keptHandWaistT(): void;
  tapFeetT(): void;
  grpDance(): void;
  letsGrpDance(): void;
  handInFront(): void;
  saidTapToe(): void;
  tamsyHoldHand(): void;
  danceWell(): void;
  // Classmates
  bPoseJ1(): void;
  miaHi(): void;
  jasFall1(): void;
  miaDance1(): void;
  lailaCame(): void;
  gudMrng(): void;
  drinkDoneL(): void;
  tapDoneM(): void;
}

export type Cues = Bubbles & Spots & Level1Cues & Level2Cues & Level3Cues & Level4Cues;

let heard: Partial<Cues> | undefined;

/** From now on these are heard, and no others; without any, no story is told. */
export const fulfil = (parts: Partial<Cues> | undefined): void => {
  heard = parts;
};

export const cues = new Proxy({} as Cues, {
  get: (_, name) => () => {
    const fulfilled = heard?.[name as keyof Cues];
    if (heard && !fulfilled) console.error(`The story does not hear "${String(name)}"`);
    fulfilled?.();
  },
});

// What an animation may tell the story, as a rule on its last frame. The game fulfils it; on a bare clip it goes unheard.

export interface Cues {
  // A hint bubble has grown to its full size.
  actHintH(): void;
  actHintM(): void;

  // Level 1: Tamsy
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

  // Level 1: mom and candle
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

  // Levels 2 and 3: the dog
  dogCame(): void;

  // Level 3: the room
  giftOpened(): void;
  zoomIn(): void;
  zoomOut(): void;

  // Level 4: Mia, Jasmine and Laila
  miaHi(): void;
  miaDance1(): void;
  tapDoneM(): void;
  bPoseJ1(): void;
  jasFall1(): void;
  lailaCame(): void;
  gudMrng(): void;
  drinkDoneL(): void;
}

let heard: Partial<Cues> = {};

/** From now on these are heard, and no others. */
export const fulfil = (parts: Partial<Cues>): void => {
  heard = parts;
};

export const cues = new Proxy({} as Cues, {
  get: (_, name) => heard[name as keyof Cues] ?? (() => {}),
});

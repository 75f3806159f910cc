// The way through the game: each screen, what its buttons do, and what comes next.
import type { Clip } from '../engine/clip';
import { create } from '../engine/library';
import { keepDecoded } from '../engine/pictures';
import { ease, stopTweens, tween } from '../engine/tween';
import { allBtnLinks, allBtnName, loadAd, playAd, toogleFullScreenBtn } from '../promo';
import { page } from '../story/page';
import { playSound, sounds, stopSound } from '../story/sounds';
import { resetScore, state } from '../story/state';
import { setSound } from '../story/volume';
import type { Taps } from './buttons';
import { listen } from './buttons';
import { turnFan } from './fan';
import { closeLevel, openLevel } from './level';
import { decideMusic, showSwitch, startMusic, stopAllSounds, stopOtherMusic, toggleSound } from './sound';
import { showMouse } from './stage';

const SCREENS = ['welcome', 'instruction', 'creditScreen', 'tutorial', 'youWin', 'step1', 'step2', 'step3', 'step4'] as const;
type Screen = (typeof SCREENS)[number];

/** Puts a screen or level in the place of what was there. */
function enter(name: Screen, symbol: string): Clip {
  removeStep();
  for (const old of SCREENS) remove(old);
  stopTweens();
  stopAllSounds();
  showMouse();
  const screen = state.root.add(create(symbol));
  state[name] = page.currentScreen = screen;
  allBtnName();
  toogleFullScreenBtn();
  setSound();
  return screen;
}

function remove(name: Screen | 'levelUp'): void {
  if (state[name]) state.root.remove(state[name]);
  state[name] = undefined;
}

/** The open level ends, wherever its story stands. */
function removeStep(): void {
  if (!state.currentStep) return;
  closeLevel();
  Object.assign(state, { currentStep: undefined, endGame: false, levelupDone: false, nextAction: '' });
}

/** The title, from wherever the player is. Play starts at level 1 again. */
export function createWelcome(): void {
  page.currentLevel = 1;
  resetScore();
  remove('levelUp');
  const title = enter('welcome', 'Welcome');
  void keepDecoded('Welcome', 'InstructionScreen', 'CreditScreen', 'LevelInstruction');
  listen(title, 'click', onDown_Welcome, () => {
    if (state.setting_open) turnFan(title, false);
  });
  title.on('tick', onUpdate_Welcome);
  showSwitch();
  tween(title.child('BtnPlay')!, { loop: true })
    .to({ scaleX: 0.9, scaleY: 0.9 }, 700, ease.quadInOut)
    .to({ scaleX: 1, scaleY: 1 }, 700, ease.quadInOut);
  // It plays on under the instructions and the credits.
  if (!sounds.welcomeMSC) startMusic('welcomeMSC');
}

const onDown_Welcome: Taps = {
  BtnPlay: ({ leadTo }) => leadTo(createLevelInstruction),
  BtnInstruction: ({ leadTo }) => leadTo(createInstruction),
  BtnCredit: ({ leadTo }) => leadTo(createCreditScreen),
  BtnSound: ({ press }) => press(toggleSound),
  BtnSetting: ({ press }) => {
    playSound('ClickSound');
    press();
    turnFan(state.welcome!, !state.setting_open);
  },
};

/** On the first tick only. The link server may have answered meanwhile. */
function onUpdate_Welcome(): void {
  state.welcome?.off('tick', onUpdate_Welcome);
  loadAd('rewardvideo');
  allBtnName();
  toogleFullScreenBtn();
}

const goBack: Taps = { BtnBack: ({ leadTo }) => leadTo(createWelcome) };

function createInstruction(): void {
  listen(enter('instruction', 'InstructionScreen'), 'click', goBack);
}

function createCreditScreen(): void {
  const credits = enter('creditScreen', 'CreditScreen');
  credits.child('zervaURL')!.name = 'zervaURL';
  listen(credits, 'click', goBack);
}

/** The page before a level, where its music begins. */
function createLevelInstruction(): void {
  resetScore();
  remove('levelUp');
  const introduction = enter('tutorial', 'LevelInstruction');
  introduction.gotoAndStop(page.currentLevel - 1);
  // So that the level opens without a falter while the page is read.
  void keepDecoded('LevelInstruction', `Level${page.currentLevel}`, 'Levelup', 'YouWinScreen');
  listen(introduction, 'click', { BtnStart: ({ leadTo }) => leadTo(startGame) });
  decideMusic();
}

function startGame(): void {
  remove('levelUp');
  if (state.isReplayCalled) decideMusic();
  state.isReplayCalled = false;
  const { currentLevel } = page;
  const scene = enter(`step${currentLevel as 1 | 2 | 3 | 4}`, `Level${currentLevel}`);
  scene.on('click', ({ target }) => allBtnLinks(target.name));
  state.currentStep = scene;
  page.Paused = false;
  openLevel(scene, currentLevel, ShowLevelUp);
}

/** Opens a level at once, without the player's tap on its page. */
export function startLevel(level: number): void {
  page.currentLevel = level;
  createLevelInstruction();
  startGame();
}

/** The level's story is told: a panel falls in front of it. */
export function ShowLevelUp(): void {
  state.endGame = state.levelupDone = true;
  state.showHand = false;
  const hand = state.currentStep?.child('bigHand');
  if (hand) Object.assign(hand, { x: -200, visible: false });
  showMouse();
  stopSound(sounds.SOUND_LAUGH);
  playSound('HurraySound');
  const overlay = state.root.add(create('Levelup'));
  state.levelUp = overlay;
  const panel = overlay.child('mc')!;
  tween(panel).to({ y: 0 }, 1000, ease.backOut);
  tween(overlay.child('alphaPatch')!).to({ alpha: 0.5 }, 500, ease.backOut);
  listen(panel, 'mousedown', onDown_LevelUp);
}

const onDown_LevelUp: Taps = {
  BtnNext: ({ leadTo }) => {
    if (page.isAdPlaying) return;
    if (state.levelUp!.child('mc')!.child('lockMC')!.currentLabel === 'lock') {
      // Opens the lock, whether or not there is a video to show.
      playAd('rewardvideo', 'levelup');
      return;
    }
    stopAllSounds();
    leadTo(gameOver);
  },
  BtnReplay: ({ leadTo }) => {
    stopAllSounds();
    stopOtherMusic();
    state.isReplayCalled = true;
    leadTo(() => {
      resetScore();
      startGame();
    });
  },
  BtnHome: ({ leadTo }) => {
    stopAllSounds();
    leadTo(createWelcome);
  },
};

function gameOver(): void {
  page.currentLevel++;
  if (page.currentLevel <= page.maxLevel) createLevelInstruction();
  else createWinScreen();
}

function createWinScreen(): void {
  listen(enter('youWin', 'YouWinScreen'), 'click', {
    BtnPlayAgain: () => {
      playAd('interstitial', 'welcome');
      createWelcome();
    },
  });
  startMusic('winMSC');
}

// The way through the game: each screen, what its buttons do, and what comes next.
import { Clip } from '../engine/clip';
import { create } from '../engine/library';
import { keepDecoded } from '../engine/pictures';
import { ease, stopTweens, tween } from '../engine/tween';
import { loadAd, playAd, showLinkBar } from '../promo';
import { page } from '../story/page';
import { playSound, sounds, stopSound } from '../story/sounds';
import { resetScore, state } from '../story/state';
import { applyVolume } from '../story/volume';
import { listen } from './buttons';
import { hideFan, turnFan } from './fan';
import { closeLevel, openLevel } from './level';
import { hush, startMusic } from './music';
import { root, showMouse } from './stage';

/** The panel at a level's end, over the level. */
let levelUp: Clip | undefined;

/** Puts a screen or level in the place of what was there, and starts it from a clean state. */
function enter(symbol: string): Clip {
  if (state.currentStep) closeLevel();
  for (const left of [page.currentScreen, levelUp]) if (left) root.remove(left);
  state.currentStep = levelUp = undefined;
  page.Paused = false;
  stopTweens();
  hush();
  showMouse();
  resetScore();
  const screen = root.add(create(symbol));
  page.currentScreen = screen;
  showLinkBar(screen);
  applyVolume();
  return screen;
}

/** The title, from wherever the player is. Play starts at level 1 again. */
export function createWelcome(): void {
  page.currentLevel = 1;
  const title = enter('Welcome');
  void keepDecoded('Welcome', 'InstructionScreen', 'CreditScreen', 'LevelInstruction');
  listen(title, 'click', {
    BtnPlay: ({ leadTo }) => leadTo(createLevelInstruction),
    BtnInstruction: ({ leadTo }) => leadTo(createInstruction),
    BtnCredit: ({ leadTo }) => leadTo(createCreditScreen),
    BtnSound: ({ press }) =>
      press(() => {
        page.isSound = !page.isSound;
        applyVolume();
        showSoundFace(title);
      }),
    BtnSetting: ({ press }) => {
      playSound('ClickSound');
      press();
      turnFan(title, !state.setting_open);
    },
  });
  title.on('click', ({ target }) => {
    const isBeside = !target.cursor;
    if (isBeside && state.setting_open) turnFan(title, false);
  });
  hideFan(title);
  showSoundFace(title);
  tween(title.child('BtnPlay')!, { loop: true })
    .to({ scaleX: 0.9, scaleY: 0.9 }, 700, ease.sineInOut)
    .to({ scaleX: 1, scaleY: 1 }, 700, ease.sineInOut);
  loadAd('rewardvideo');
  // It plays on under the instructions and the credits.
  if (!sounds.welcomeMSC) startMusic('welcomeMSC');
}

function showSoundFace(title: Clip): void {
  const button = title.child('BtnSound')!;
  button.child('s1')!.visible = page.isSound;
  button.child('s2')!.visible = !page.isSound;
}

function createInstruction(): void {
  listen(enter('InstructionScreen'), 'click', { BtnBack: ({ leadTo }) => leadTo(createWelcome) });
}

function createCreditScreen(): void {
  listen(enter('CreditScreen'), 'click', { BtnBack: ({ leadTo }) => leadTo(createWelcome) });
}

/** The page before a level, where its music begins. */
function createLevelInstruction(): void {
  const introduction = enter('LevelInstruction');
  introduction.gotoAndStop(page.currentLevel - 1);
  // So that the level opens without a falter while the page is read.
  void keepDecoded('LevelInstruction', `Level${page.currentLevel}`, 'Levelup', 'YouWinScreen');
  listen(introduction, 'click', { BtnStart: ({ leadTo }) => leadTo(startGame) });
  startMusic(`ingame${page.currentLevel as 1 | 2 | 3 | 4}MSC`);
}

function startGame(): void {
  const scene = enter(`Level${page.currentLevel}`);
  if (page.currentLevel <= TOLD_LEVELS) {
    state.currentStep = scene;
    openLevel(scene, page.currentLevel, ShowLevelUp);
  } else offerHome(scene);
}

/** Opens a level at once, without the player's tap on its page. */
export function startLevel(level: number): void {
  page.currentLevel = level;
  createLevelInstruction();
  startGame();
}

/** The levels after these only show their room so far, and a way back. */
const TOLD_LEVELS = 1;

function offerHome(scene: Clip): void {
  const corner = scene.add(new Clip({ layers: [{ show: 'Symbol47', name: 'BtnHome', x: 745, y: 433 }], frames: 1 }));
  listen(corner, 'click', { BtnHome: ({ leadTo }) => leadTo(createWelcome) });
}

/** The level's story is told: a panel falls in front of it. */
export function ShowLevelUp(): void {
  state.endGame = state.levelupDone = true;
  state.showHand = false;
  showMouse();
  stopSound(sounds.SOUND_LAUGH);
  levelUp = root.add(create('Levelup'));
  const panel = levelUp.child('mc')!;
  const lock = panel.child('lockMC')!;
  tween(panel).to({ y: 0 }, 1000, ease.backOut);
  tween(levelUp.child('alphaPatch')!).to({ alpha: 0.5 }, 500, ease.sineOut);
  listen(panel, 'mousedown', {
    BtnNext: ({ leadTo }) => {
      if (page.isAdPlaying) return;
      if (lock.currentLabel === 'unlock') leadTo(goOn);
      else {
        // Whether or not there is a video to show.
        lock.gotoAndStop('unlock');
        playAd('rewardvideo');
      }
    },
    BtnReplay: ({ leadTo }) => leadTo(() => startLevel(page.currentLevel)),
    BtnHome: ({ leadTo }) => leadTo(createWelcome),
  });
}

function goOn(): void {
  page.currentLevel++;
  if (page.currentLevel <= page.maxLevel) createLevelInstruction();
  else createWinScreen();
}

function createWinScreen(): void {
  listen(enter('YouWinScreen'), 'click', {
    BtnPlayAgain: () => {
      playAd('interstitial');
      createWelcome();
    },
  });
  startMusic('winMSC');
}

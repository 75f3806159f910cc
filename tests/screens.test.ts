// The screens carry the children that the game asks for by name, wherever the sheets place them.
import { expect, test } from 'vitest';
import type { Clip } from '../src/engine/clip';
import { create } from '../src/engine/library';
import '../src/library';

/**
 * These five are asked for on each screen but Levelup.
 */
const bar = ['BtnFacebook', 'BtnYouTube', 'BtnXQV', 'moreBtn', 'fullScreenBtn'];

test.each([
  ['Welcome', [...bar, 'BtnPlay', 'BtnSetting', 'BtnInstruction', 'BtnCredit', 'BtnSound', 'BtnSound.s1', 'BtnSound.s2']],
  ['InstructionScreen', [...bar, 'BtnBack']],
  ['CreditScreen', [...bar, 'BtnBack', 'zervaURL']],
  ['LevelInstruction', [...bar, 'BtnStart']],
  ['YouWinScreen', [...bar, 'BtnPlayAgain']],
  ['Levelup', ['alphaPatch', 'mc', 'mc.BtnNext', 'mc.BtnReplay', 'mc.BtnHome', 'mc.lockMC']],
])('%s', (screen, paths) => {
  // A dot leads into a child: 'mc.BtnNext' is looked for inside mc. Where a step finds nothing,
  // the rest of the path gives undefined and does not throw.
  const found = (path: string) => path.split('.').reduce<Clip | undefined>((clip, name) => clip?.child(name), create(screen));
  // What is left are the missing paths, so a failure names them.
  expect(paths.filter((path) => !found(path)?.totalFrames)).toEqual([]);
});

// A tap that leads away is the last one a screen takes.
import { expect, test } from 'vitest';
import { Clip } from '../src/engine/clip';
import { advanceTweens } from '../src/engine/tween';
import { listen } from '../src/game/buttons';

const layers = ['BtnPlay', 'BtnCredit', 'BtnSound'].map((name) => ({ name, show: { layers: [], frames: 1 } }));

test.each([
  [['BtnPlay', 'BtnCredit'], ['play']],
  [['BtnCredit', 'BtnCredit', 'BtnPlay'], ['credits']],
  [
    ['BtnSound', 'BtnPlay', 'BtnSound'],
    ['sound', 'play'],
  ],
])('%j tapped at once', (taps, done) => {
  const screen = new Clip({ layers, frames: 1 });
  const happened: string[] = [];
  listen(screen, 'click', {
    BtnPlay: ({ leadTo }) => leadTo(() => happened.push('play')),
    BtnCredit: ({ leadTo }) => leadTo(() => happened.push('credits')),
    BtnSound: ({ press }) => press(() => happened.push('sound')),
  });
  for (const name of taps) {
    const target = screen.child(name)!;
    if (target.mouseEnabled) screen.emit({ type: 'click', target, stageX: 0, stageY: 0 });
    advanceTweens();
  }
  for (let tick = 0; tick < 10; tick++) advanceTweens();
  expect(happened).toEqual(done);
});

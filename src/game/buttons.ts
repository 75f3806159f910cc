// The buttons of the screens: they yield to a tap, and act when they are back.
import type { Clip } from '../engine/clip';
import { ease, tween } from '../engine/tween';
import { playSound } from '../story/sounds';

/** What a tap can set off. */
interface Press {
  /** The button yields and comes back, and then the action runs. */
  press(action?: () => void): void;
  /** The same with a click. The action leads to another screen, so nothing else here reacts until it has run. */
  leadTo(action: () => void): void;
}

/** Gives the named buttons of a screen their taps. */
export function listen(screen: Clip, type: 'click' | 'mousedown', taps: { readonly [name: string]: (press: Press) => void }): void {
  let leaving = false;
  for (const [name, tap] of Object.entries(taps)) {
    const button = screen.child(name);
    if (!button) throw new Error(`The screen "${screen.symbol}" has no ${name}`);
    const { scaleX, scaleY } = button;
    const press = (action = () => {}) => {
      tween(button)
        .to({ scaleX: 0.9 * scaleX, scaleY: 0.9 * scaleY }, 100)
        .to({ scaleX, scaleY }, 100, ease.backOut)
        .call(action);
    };
    const leadTo = (action: () => void) => {
      leaving = true;
      playSound('ClickSound');
      press(action);
    };
    button.name = name;
    button.mouseChildren = false;
    button.cursor = 'pointer';
    button.on(type, () => {
      if (!leaving) tap({ press, leadTo });
    });
  }
}

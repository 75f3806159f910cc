// The buttons of the screens: they yield to a tap, and act when they are back.
import type { Clip } from '../engine/clip';
import { ease, tween } from '../engine/tween';
import { allBtnLinks } from '../promo';
import { playSound } from '../story/sounds';

/** What a tap can set off. */
interface Press {
  /** The button yields and comes back, and then the action runs. */
  press(action?: () => void): void;
  /** The same with a click. The action leads to another screen, so all buttons here are closed until it has run. */
  leadTo(action: () => void): void;
}

/** What each button does, by its name. */
export type Taps = { readonly [name: string]: (press: Press) => void };

/** Gives the buttons of a screen their taps. A tap beside all buttons does what `beside` says. */
export function listen(screen: Clip, type: 'click' | 'mousedown', taps: Taps, beside = () => {}): void {
  const buttons = Object.keys(taps).map((name) => {
    const button = screen.child(name);
    if (!button) throw new Error(`The screen "${screen.symbol}" has no ${name}`);
    return Object.assign(button, { name, mouseEnabled: true, mouseChildren: false, cursor: 'pointer' });
  });
  const sizes = new Map(buttons.map((button) => [button, { scaleX: button.scaleX, scaleY: button.scaleY }]));

  const pressOf = (button: Clip): Press => {
    const { scaleX, scaleY } = sizes.get(button)!;
    const press = (action = () => {}) => {
      tween(button)
        .to({ scaleX: 0.9 * scaleX, scaleY: 0.9 * scaleY }, 100)
        .to({ scaleX, scaleY }, 100, ease.backOut)
        .call(action);
    };
    const leadTo = (action: () => void) => {
      for (const each of buttons) each.mouseEnabled = false;
      playSound('ClickSound');
      press(action);
    };
    return { press, leadTo };
  };

  screen.on(type, ({ target }) => {
    const button = buttons.find((each) => each === target);
    if (button) taps[button.name]!(pressOf(button));
    else if (target.name) allBtnLinks(target.name);
    else beside();
  });
}

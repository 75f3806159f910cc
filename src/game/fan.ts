// The title's settings button fans out three more buttons above itself.
import type { Clip } from '../engine/clip';
import { ease, tween } from '../engine/tween';
import { state } from '../story/state';

/** How far each one rises, in heights of the settings button. */
const RISE = { BtnCredit: 0.9, BtnInstruction: 1.6, BtnSound: 2.3 };

export function turnFan(title: Clip, open: boolean): void {
  state.setting_open = open;
  const { y, nominalBounds } = title.child('BtnSetting')!;
  for (const [name, rise] of Object.entries(RISE)) {
    const button = title.child(name)!;
    if (open) button.visible = true;
    tween(button)
      .to({ y: open ? y - rise * nominalBounds![3] : y }, 300, open ? ease.sineOut : ease.backIn)
      // Another turn may have begun meanwhile.
      .call(() => {
        button.visible = state.setting_open;
      });
  }
}

/*
 * Puts a toast with a start text on the layer of `LoginMessage`, slides it up to the middle and
 * lets it fade.
 */
import { Label, Picture, Tween } from '#engine';
import type { StartTextId } from '../../render/sysTools/utils/startText';
import { startText } from '../../render/sysTools/utils/startText';
import { LoginMessage } from './LoginMessage';

const WIDTH = 560;

/** A short text that fades by itself. */
export function showLoginTip(id: StartTextId): void {
  const tip = new Picture();
  tip.skin = 'ui/kit/toast.png';
  tip.sizeGrid = '0,120,0,120';
  Object.assign(tip, { width: WIDTH, height: 64, centerX: 0, centerY: 60 });
  const label = new Label();
  Object.assign(label, { left: 0, right: 0, top: 0, bottom: 0, align: 'center', valign: 'middle', color: '#EDEEF0' });
  label.fontSize = 24;
  label.text = startText(id);
  tip.addChild(label);
  LoginMessage.layer.addChild(tip);
  Tween.to(tip, { centerY: 0 }, 200);
  // Both tweens start now: it rests from 200 ms on, fades from 1800 ms, and is destroyed at 2150
  // ms.
  Tween.to(tip, { alpha: 0 }, 350, { delay: 1800, complete: () => tip.destroy() });
}

import type { Sprite } from '#engine';
import { Point, pointer, Rectangle, stage } from '#engine';

/** A press that moves further, in pixels, drags. */
const TAP = 10;

/** Lets the player drag a button anywhere on the screen; `tapped` hears of taps alone. */
export function floating(button: Sprite, tapped: () => void): void {
  const press = new Point();
  button.on('mousedown', press, () => {
    press.set(pointer.x, pointer.y);
    const { width, height, pivotX, pivotY } = button;
    button.startDrag({ area: new Rectangle(pivotX, pivotY, stage.width - width, stage.height - height) });
  });
  button.on('dragmove', press, () => {
    if (Math.hypot(pointer.x - press.x, pointer.y - press.y) > TAP) pointer.cancelClick();
  });
  button.on('click', press, tapped);
}

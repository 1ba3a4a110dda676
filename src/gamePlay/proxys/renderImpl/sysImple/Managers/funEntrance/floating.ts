import type { Sprite } from '#engine';
import { Point, pointer, Rectangle, stage } from '#engine';

/** A press that moves further, in pixels, drags. */
const TAP = 10;

/** Lets the player drag a button anywhere in the game; `tapped` hears of taps alone. */
export function floating(button: Sprite, tapped: () => void): void {
  const press = new Point();
  button.on('mousedown', press, () => {
    press.set(pointer.x, pointer.y);
    button.startDrag({ area: roomOf(button) });
  });
  button.on('dragmove', press, () => {
    if (Math.hypot(pointer.x - press.x, pointer.y - press.y) > TAP) pointer.cancelClick();
  });
  button.on('click', press, tapped);
  stage.on('resize', button, comeBack);
}

/** Its layer is narrower than a wide window, and cut off there. */
function roomOf({ height, parent, pivotX, pivotY, width }: Sprite): Rectangle {
  const layer = parent ?? stage;
  return new Rectangle(pivotX, pivotY, layer.width - width, layer.height - height);
}

/** The device was turned: what lay at the foot would be out of sight. */
function comeBack(this: Sprite): void {
  const { bottom, right } = roomOf(this);
  this.x = Math.min(this.x, right);
  this.y = Math.min(this.y, bottom);
}

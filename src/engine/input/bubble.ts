import { Point } from '../core/Point';
import type { Sprite } from '../display/Sprite';
import type { KeyInput } from './KeyInput';
import { PointerInput } from './PointerInput';

type PointerEvent = 'click' | 'mousedown' | 'mousemove' | 'mouseup';

/** Raises a pointer event on the sprite hit, then on all above it. */
export function bubble(name: PointerEvent, event: PointerInput): void {
  for (let sprite: Sprite | null = event.target; sprite && !event.stopped; sprite = sprite.parent) {
    (event as { currentTarget: Sprite }).currentTarget = sprite;
    if (name === 'click') sprite.onTap(event);
    else sprite.onPointer(name, event);
    sprite.emit(name, event);
  }
}

export function bubbleKey(from: Sprite, event: KeyInput): void {
  for (let sprite: Sprite | null = from; sprite && !event.stopped; sprite = sprite.parent)
    sprite.emit('keydown', event);
}

/** A click without a pointer, in the middle of the sprite. What is disabled stays so. */
export function click(target: Sprite): void {
  for (let sprite: Sprite | null = target; sprite; sprite = sprite.parent) if (sprite.disabled) return;
  const { x, y } = target.localToGlobal(target.width / 2, target.height / 2, new Point());
  bubble('click', new PointerInput(target, x, y));
}

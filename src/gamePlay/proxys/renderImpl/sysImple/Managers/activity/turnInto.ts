import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';

/** The old one comes back out of the light, then the new one grows out of it. Ms. */
const SINKS = 400;
const GROWS = 200;

/** Shows that one thing has become another; both stand in their full size otherwise. */
export function turnInto(old: Sprite, made: Sprite): void {
  old.alpha = 0;
  Tween.to(old, { alpha: 1 }, SINKS, { coverBefore: true });
  Object.assign(made, { scaleX: 0, scaleY: 0 });
  Tween.to(made, { scaleX: 1, scaleY: 1 }, GROWS, { delay: SINKS, ease: Ease.backOut, coverBefore: true });
}

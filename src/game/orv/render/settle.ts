import type { EaseFunction, Sprite } from '#engine';
import { Tween } from '#engine';
import { motion } from './motion';

const settling = new WeakMap<Sprite, Tween>();

/** Something that has just come goes from this scale and opacity to its own. It is only drawn so, and can be used meanwhile. */
export function settle(
  sprite: Sprite,
  scale: number,
  alpha: number,
  ease: EaseFunction = motion.tip.ease,
  time: number = motion.tip.time,
): void {
  settling.get(sprite)?.clear();
  const entrance = { scale, alpha };
  const update = (): void => {
    sprite.entrance = { ...entrance };
  };
  const complete = (): void => {
    sprite.entrance = null;
  };
  update();
  settling.set(sprite, Tween.to(entrance, { scale: 1, alpha: 1 }, time, { ease, update, complete }));
}

import type { Sprite } from '#engine';
import { Ease, Picture, Tween } from '#engine';

/** Ms between two stars. */
const APART = 70;
/** Ms in which each falls. */
const FALL = 600;
const SIZE = 46;

/** As many stars as were asked for fall from the sky into the middle of the pool. */
export function fallingStars(
  sky: Sprite,
  count: number,
  pool: { readonly x: number; readonly y: number },
  end: () => void,
): void {
  for (let i = 0; i < count; i++) {
    const star = sky.addChild(new Picture());
    const at = { x: 120 + ((i * 211) % 510), y: 200 + ((i * 97) % 190) };
    Object.assign(star, at, {
      skin: 'ui/kit/star.png',
      width: SIZE,
      height: SIZE,
      anchorX: 0.5,
      anchorY: 0.5,
      alpha: 0,
    });
    Tween.to(star, { alpha: 1 }, APART, { delay: i * APART });
    const complete = (): void => {
      star.destroy();
      if (i === count - 1) end();
    };
    const goal = { x: pool.x, y: pool.y, scaleX: 0.4, scaleY: 0.4, rotation: 300 };
    Tween.to(star, goal, FALL, { delay: (i + 1) * APART, ease: Ease.circIn, complete });
  }
}

/*
 * Starts 70 pixels above the given place, climbs another 70 in 700 ms while fading to half, then
 * destroys itself.
 */
import { Tween } from '#engine';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { FlyWord } from './FlyWord';

/** Rises straight up. */
export class FlyWord2 extends FlyWord {
  constructor({ x, y }: Place, text: string, font: string) {
    super(text, font);
    Object.assign(this, { x, y: y - 70 });
    Tween.to(this, { y: y - 140, alpha: 0.5 }, 700, { complete: () => this.destroy() });
  }
}

import { Tween } from '#engine';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { FlyWord } from './FlyWord';

/** Stays for a while, then leaves to the side where the attacker isn't. */
export class FlyWord3 extends FlyWord {
  constructor({ x, y }: Place, text: string, font: string, attacker: Place) {
    super(text, font);
    Object.assign(this, { x, y: y - 180, alpha: 0 });
    Tween.to(this, { alpha: 1, scaleX: 1.5, scaleY: 1.5 }, 50);
    Tween.to(this, { scaleX: 1, scaleY: 1 }, 100, { delay: 50 });
    const away = { x: x + 100 * Math.sign(x - attacker.x), alpha: 0 };
    Tween.to(this, away, 300, { delay: 1650, complete: () => this.destroy() });
  }
}

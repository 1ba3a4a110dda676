/*
 * Shrinks a large word onto its place within 150 ms, then lets it fly along a curve for 600 ms
 * while it fades, and destroys it at the end.
 */
import { Tween, timer } from '#engine';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import { FlyWord } from './FlyWord';

const FLIGHT = 600;

/** Pops up and is thrown away from who struck. */
export class FlyWord1 extends FlyWord {
  constructor(source: Place | null, target: Place, text: string, font: string, size = 1) {
    super(text, font);
    const across = MyMath.getRandomInt(0, 9);
    const up = MyMath.getRandomInt(0, 9);
    // A source on the left throws it right: with `across` 4 the side is 3, otherwise -3. Without a
    // source chance decides, and 0 counts as right.
    const side = !source ? 5 - across : source.x < target.x ? across / 2 + 1 : -across / 2 - 1;
    Object.assign(this, { x: target.x + side, y: target.y - up, scaleX: 3 * size, scaleY: 3 * size });
    const complete = (): void => this._fly(side < 0 ? -1 : 1, size);
    Tween.to(this, { scaleX: 0.75 * size, scaleY: 0.75 * size }, 150, { complete });
  }

  private _fly(sign: number, size: number): void {
    const { x, y } = this;
    const start = timer.now;
    const speed = MyMath.getRandomInt(60, 70);
    const bend = MyMath.getRandomInt(8, 10);
    const height = (speed * FLIGHT) / 3000;
    const update = (): void => {
      const way = ((timer.now - start) / 1000) * speed;
      this.x = x + sign * way;
      // A parabola with its top where `way` equals `height`. With speed 60 and bend 8, height is
      // 12: the word is 9 pixels up at way 12, level again at 24, and 27 below its start at the
      // end, 36.
      this.y = y + way ** 2 / bend / 2 - (height / bend) * way;
    };
    Tween.to(this, { scaleX: 1.2 * size, scaleY: 1.2 * size }, 200);
    Tween.to(this, { alpha: 0.5 }, FLIGHT, { update, complete: () => this.destroy() });
  }
}

import type { Picture, Sprite } from '#engine';
import { Ease, Tween, timer } from '#engine';
import { oneOf } from '#src/game/orv/render/sysTools/utils/oneOf';

const faces = [1, 2, 3, 4, 5, 6].map((points) => `icon/dice_${points}.png`);
/** Ms in the air. */
const FLIGHT = 650;
/** Ms for a look at the result. */
const LOOK = 350;
/** Ms between two faces. */
const FACE = 70;
const SIDE = 0.62;
const ROOM = 92;

/** Dice tumble over the water. */
export class DiceThrow {
  private _done: (() => void) | null = null;
  private readonly _dice: readonly Picture[];

  constructor(private readonly _box: Sprite) {
    this._dice = _box.children as readonly Picture[];
    this.clear();
  }

  /** One shows its points; of ten nobody could read them. */
  throw(count: number, points: number, done: () => void): void {
    this.clear();
    this._done = done;
    const { height, width } = this._box;
    for (const [i, die] of this._dice.slice(0, count).entries()) {
      const column = (i % 5) - 2;
      const row = Math.floor(i / 5) - 0.5;
      const [x, y] = count > 1 ? [width / 2 + column * ROOM, height / 2 + row * ROOM] : [width / 2, height / 2];
      const scale = count > 1 ? SIDE : 1;
      Object.assign(die, { x: width / 2, y: height + 120, rotation: -540 - 40 * i, scaleX: scale, scaleY: scale });
      die.visible = true;
      Tween.to(die, { x, rotation: 0 }, FLIGHT, { ease: Ease.sineOut });
      Tween.to(die, { y }, FLIGHT, { ease: Ease.backOut });
    }
    timer.loop(FACE, this, this._turn);
    timer.once(FLIGHT, this, this._land, [count, points]);
    timer.once(FLIGHT + LOOK, this, this.hurry);
  }

  /** No more waiting for them. */
  hurry(): void {
    const done = this._done;
    this.clear();
    done?.();
  }

  clear(): void {
    this._done = null;
    timer.clearAll(this);
    for (const die of this._dice) {
      Tween.clearAll(die);
      die.visible = false;
    }
  }

  private _turn(): void {
    for (const die of this._dice) if (die.visible) die.skin = oneOf(faces);
  }

  private _land(count: number, points: number): void {
    timer.clear(this, this._turn);
    if (count === 1) this._dice[0].skin = faces[(points - 1) % faces.length];
  }
}

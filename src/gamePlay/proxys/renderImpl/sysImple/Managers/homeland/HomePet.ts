import type { Point, Sprite } from '#engine';
import { Tween } from '#engine';
import { ModelBox, oneOf } from '#game';
import { HomeLandTools } from './HomeLandTools';
import { sampleWays } from './sampleWays';

/** Ms for a step from one point of the way to the next. */
const STEP = 180;

/** One of the pets that work in the homeland strolls through the yard. */
export class HomePet {
  private readonly _ways: readonly (readonly Point[])[];

  constructor(
    private readonly _place: Sprite,
    private readonly _figure: Sprite,
    ways: readonly Sprite[],
  ) {
    this._ways = sampleWays(ways);
  }

  /** Begins anew, with any pet on any way. */
  walk(): void {
    this.rest();
    const pet = HomeLandTools.randomShowPet();
    this._place.visible = !!pet;
    const way = oneOf(this._ways);
    if (!pet || !way) return;
    this._figure.getComponent(ModelBox)!.show(pet.uiModel, 'idle');
    const [{ x, y }] = way;
    Object.assign(this._place, { x, y });
    this._step(way, 1, 1);
  }

  rest(): void {
    Tween.clearAll(this._place);
  }

  /** To the end and back. */
  private _step(way: readonly Point[], to: number, turn: 1 | -1): void {
    const goal = way[to];
    if (!goal) {
      this._step(way, to - 2 * turn, turn === 1 ? -1 : 1);
      return;
    }
    if (Math.abs(goal.x - this._place.x) > 1) this._place.scaleX = goal.x > this._place.x ? 1 : -1;
    Tween.to(this._place, { x: goal.x, y: goal.y }, STEP, { complete: () => this._step(way, to + turn, turn) });
  }
}

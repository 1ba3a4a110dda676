import { localStore, Tween, timer } from '#engine';
import type { EditorImg, SummonTpl } from '#game';
import { MyLogicData } from '#game';

/** Where the first ones stand: the middle, and behind it right and left. */
const PLACES = [
  [339, 210],
  [520, 190],
  [158, 190],
] as const;
const BEHIND = 0.85;
const TURN = 500;

/** Several pools in a ring; the one in front is drawn from. The player finds it as they left it. */
export class PoolRing {
  private _order: readonly number[] = PLACES.map((_, i) => i);
  private _isTurning = false;

  constructor(private readonly _name: string) {}

  get key(): string {
    return `${MyLogicData.roleOnlyId}${this._name}`;
  }

  load(): void {
    const order = localStore.getJSON(this.key);
    if (Array.isArray(order) && PLACES.every((_, i) => order.includes(i))) this._order = order;
  }

  frontOf(pools: readonly SummonTpl[]): SummonTpl | null {
    return pools[this._order[0]] ?? pools[0] ?? null;
  }

  /** The one that a turn brings to the front. */
  nextOf(pools: readonly SummonTpl[], forward: boolean): SummonTpl | null {
    return pools[this._order[forward ? 2 : 1]] ?? null;
  }

  /** Forward the last one comes to the front, back the second. */
  turn(forward: boolean): void {
    const { _order: order } = this;
    this._order = forward ? [order[2], order[0], order[1]] : [order[1], order[2], order[0]];
    localStore.setJSON(this.key, this._order);
  }

  /** How a pool comes to the front: forward, back, or not at all. */
  wayTo(pool: number): boolean | null {
    const place = this._order.indexOf(pool);
    return place > 0 ? place === 2 : null;
  }

  /** Puts each picture in its place; `turned` hears when they have got there. */
  place(pictures: readonly EditorImg[], turned: (() => void) | null = null): void {
    if (this._isTurning) return;
    this._isTurning = turned !== null;
    for (const [place, pool] of this._order.entries()) {
      const picture = pictures[pool];
      const [x, y] = PLACES[place];
      const scale = place ? BEHIND : 1;
      picture.zOrder = -place;
      const target = { x, y, scaleX: scale, scaleY: scale };
      if (turned) Tween.to(picture, target, TURN);
      else Object.assign(picture, target);
    }
    if (turned) timer.once(TURN, this, this._end, [turned]);
  }

  private _end(turned: () => void): void {
    this._isTurning = false;
    turned();
  }
}

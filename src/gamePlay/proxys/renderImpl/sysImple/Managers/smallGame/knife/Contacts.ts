import type { Collider } from './Collider';

type Pair<C> = readonly [a: C, b: C, since: number];

/** Frames after which a ring strikes again whoever is still in it: in a corner nobody can be thrown out. */
const AGAIN = 30;

/** Finds the circles that touch. */
export class Contacts<C extends Collider> {
  private _pairs: ReadonlyMap<number, Pair<C>> = new Map();
  private _frame = 0;

  /** `meet` says who may touch; `began` hears of each pair when it begins to. */
  step(colliders: readonly C[], meet: (a: C, b: C) => boolean, began: (a: C, b: C) => void): void {
    const before = this._pairs;
    const now = ++this._frame;
    const pairs = new Map<number, Pair<C>>();
    // From left to right: whoever begins behind the right edge of one is too far from it.
    const sorted = colliders.filter(({ radius }) => radius > 0).sort((a, b) => a.x - a.radius - (b.x - b.radius));
    for (const [i, a] of sorted.entries())
      for (let j = i + 1; j < sorted.length; j++) {
        const b = sorted[j];
        if (b.x - b.radius >= a.x + a.radius) break;
        if (!meet(a, b) || Math.hypot(a.x - b.x, a.y - b.y) >= a.radius + b.radius) continue;
        const key = keyOf(a, b);
        const since = before.get(key)?.[2] ?? now;
        const isDue = now - since >= AGAIN && (a.label === 'characterFight' || b.label === 'characterFight');
        pairs.set(key, [a, b, isDue ? now : since]);
      }
    this._pairs = pairs;
    for (const [a, b, since] of pairs.values()) if (since === now) began(a, b);
  }

  get touching(): Iterable<Pair<C>> {
    return this._pairs.values();
  }
}

const keyOf = (a: Collider, b: Collider): number => Math.min(a.id, b.id) * 2 ** 26 + Math.max(a.id, b.id);

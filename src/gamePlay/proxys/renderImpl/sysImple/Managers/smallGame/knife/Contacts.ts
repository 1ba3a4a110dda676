import type { Collider } from './Collider';

type Pair<C> = readonly [a: C, b: C];

/** Finds the circles that touch. */
export class Contacts<C extends Collider> {
  private _pairs: ReadonlyMap<number, Pair<C>> = new Map();

  /** `meet` says who may touch; `began` hears of each pair once, when it begins to. */
  step(colliders: readonly C[], meet: (a: C, b: C) => boolean, began: (a: C, b: C) => void): void {
    const before = this._pairs;
    const pairs = new Map<number, Pair<C>>();
    // From left to right: whoever begins behind the right edge of one is too far from it.
    const sorted = colliders.filter(({ radius }) => radius > 0).sort((a, b) => a.x - a.radius - (b.x - b.radius));
    for (const [i, a] of sorted.entries())
      for (let j = i + 1; j < sorted.length; j++) {
        const b = sorted[j];
        if (b.x - b.radius >= a.x + a.radius) break;
        if (meet(a, b) && Math.hypot(a.x - b.x, a.y - b.y) < a.radius + b.radius) pairs.set(keyOf(a, b), [a, b]);
      }
    this._pairs = pairs;
    for (const [key, [a, b]] of pairs) if (!before.has(key)) began(a, b);
  }

  get touching(): Iterable<Pair<C>> {
    return this._pairs.values();
  }
}

const keyOf = (a: Collider, b: Collider): number => Math.min(a.id, b.id) * 2 ** 26 + Math.max(a.id, b.id);

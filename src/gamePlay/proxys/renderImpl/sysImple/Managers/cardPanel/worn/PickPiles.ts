import type { GridEntry } from '../../grid/GridItem';
import type { Pick } from './PickedCell';

/** Things to be used up, alike ones in one cell: each tap takes one more of them, and the next after the last puts all back. */
export class PickPiles<T extends GridEntry> {
  private _piles: readonly (readonly T[])[] = [];

  /** `keyOf` says what is alike. */
  lay(things: readonly T[], keyOf: (thing: T) => string): void {
    const piles = new Map<string, T[]>();
    for (const thing of things) {
      const key = keyOf(thing);
      const pile = piles.get(key);
      if (pile) pile.push(thing);
      else piles.set(key, [thing]);
    }
    this._piles = [...piles.values()];
  }

  indexOf(thing: T): number {
    return this._piles.findIndex((pile) => pile.includes(thing));
  }

  /** What is chosen after a tap on a cell. */
  tapped(index: number, chosen: readonly T[]): readonly T[] {
    const pile = this._piles[index] ?? [];
    const next = pile.find((thing) => !chosen.includes(thing));
    return next ? [...chosen, next] : chosen.filter((thing) => !pile.includes(thing));
  }

  cells(chosen: readonly T[]): Pick[] {
    const all = new Set(chosen);
    return this._piles.map((pile) => {
      const taken = pile.filter((thing) => all.has(thing)).length;
      return { item: pile[0], isChosen: taken > 0, words: pile.length > 1 ? `${taken}/${pile.length}` : '' };
    });
  }
}

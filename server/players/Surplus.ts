import { asList } from '../lists';

const WHOLE = 10_000;

/** Raises gifts by a rate. What is less than one of something waits until it makes one: a fifth more of single things is every fifth one. */
export class Surplus {
  /** Ten-thousandths, by item. */
  private readonly _rests = new Map<number, number>();

  /** "207007_1|701001_3000", with so many ten-thousandths more. */
  raise(items: string, rate: number): string {
    return asList(items)
      .map(({ itemcount, itemid }) => {
        const parts = Number(itemcount) * (WHOLE + rate) + (this._rests.get(itemid) ?? 0);
        this._rests.set(itemid, parts % WHOLE);
        return `${itemid}_${Math.floor(parts / WHOLE)}`;
      })
      .join('|');
  }
}

import { timer } from '#engine';

/** Ms in which an open list still sorts itself: what it shows first may be old. */
const SETTLING = 1000;

/** The order of a list that is told again and again while it is open: nobody moves away under the finger. */
export class SteadyOrder<T> {
  private _ids: readonly string[] = [];
  private _settled = 0;

  constructor(
    private readonly _idOf: (entry: T) => unknown,
    private readonly _compare: (a: T, b: T) => number,
  ) {}

  /** The player begins to look at it. */
  begin(): void {
    this._settled = timer.now + SETTLING;
  }

  /** Whoever is new comes last. */
  sort(entries: readonly T[]): T[] {
    const known = timer.now < this._settled ? [] : this._ids;
    const places = new Map(known.map((id, place) => [id, place]));
    const placeOf = (entry: T): number => places.get(`${this._idOf(entry)}`) ?? known.length;
    const sorted = entries.toSorted((a, b) => placeOf(a) - placeOf(b) || this._compare(a, b));
    this._ids = sorted.map((entry) => `${this._idOf(entry)}`);
    return sorted;
  }
}

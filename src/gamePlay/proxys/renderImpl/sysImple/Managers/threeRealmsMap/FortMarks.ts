import type { Mark } from './messages';

/** What leaders have marked on the map, by fort. */
export class FortMarks {
  private _marks: ReadonlyMap<number, Mark> = new Map();

  /** All at once, as the server tells them to who enters. */
  set all(marks: readonly Mark[]) {
    this._marks = new Map(marks.map((mark) => [mark.strongholdID, mark]));
  }

  /** One without a type takes the fort's mark away. */
  take(mark: Mark): void {
    const others = [...this._marks.values()].filter(({ strongholdID }) => strongholdID !== mark.strongholdID);
    this.all = mark.markType ? [...others, mark] : others;
  }

  of(fortId: number): Mark | null {
    return this._marks.get(fortId) ?? null;
  }

  get newest(): Mark | null {
    return [...this._marks.values()].sort((a, b) => b.markTime - a.markTime)[0] ?? null;
  }
}

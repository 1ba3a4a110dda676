/** What those who work in a building add to it, in ten-thousandths: to what it makes, and to the chance of its finds. */
export interface Rates {
  readonly output: number;
  readonly finds: number;
}

/** Who works in a building may change while its store fills: what they add counts for as long as they are there. */
export class Shifts {
  private readonly _ended = new Map<number, (Rates & { readonly until: number })[]>();

  /** Others work there from now on. */
  end(building: number, { finds, output }: Rates, until: number): void {
    this._ended.set(building, [...(this._ended.get(building) ?? []), { finds, output, until }]);
  }

  /** What all of them have added between two seconds, on average. The store is empty then. */
  take(building: number, now: Rates, from: number, to: number): Rates {
    const sum = { output: 0, finds: 0 };
    let begin = from;
    for (const { finds, output, until } of [...(this._ended.get(building) ?? []), { ...now, until: to }]) {
      const end = Math.max(begin, Math.min(until, to));
      sum.output += output * (end - begin);
      sum.finds += finds * (end - begin);
      begin = end;
    }
    this._ended.delete(building);
    return { output: sum.output / (to - from), finds: sum.finds / (to - from) };
  }
}

/** The most there ever was of something. What is undone and done again raises it once. */
export class Peak {
  private _most = 0;

  constructor(private readonly _now: () => number) {}

  /** By how much it has risen since it was asked last. */
  rise(): number {
    const before = this._most;
    this._most = Math.max(before, this._now());
    return this._most - before;
  }
}

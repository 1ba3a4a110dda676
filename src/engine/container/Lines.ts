/** Where the lines of a list begin, along the way it scrolls. */
export class Lines {
  /** From one line to the next, unless it has a length of its own. */
  private _pitch = 0;
  private _gap = 0;
  private readonly _own = new Map<number, number>();
  /** Where each line begins, as far as worked out; only needed when some have lengths of their own. */
  private _starts: number[] = [0];

  setPitch(pitch: number, gap: number): void {
    if (pitch === this._pitch && gap === this._gap) return;
    this._pitch = pitch;
    this._gap = gap;
    this._starts = [0];
  }

  /** Answers whether that is news. */
  setLength(line: number, length: number): boolean {
    if (length === (this._own.get(line) ?? this._pitch - this._gap)) return false;
    this._own.set(line, length);
    this._starts.length = Math.min(this._starts.length, line + 1);
    return true;
  }

  /** So many have left before all others. */
  moveUp(count: number): void {
    const own = [...this._own];
    this.clear();
    for (const [line, length] of own) if (line >= count) this._own.set(line - count, length);
  }

  /** All are alike again. */
  clear(): void {
    this._own.clear();
    this._starts = [0];
  }

  startOf(line: number): number {
    if (!this._own.size) return line * this._pitch;
    for (let i = this._starts.length; i <= line; i++) {
      const own = this._own.get(i - 1);
      this._starts[i] = this._starts[i - 1] + (own === undefined ? this._pitch : own + this._gap);
    }
    return this._starts[line];
  }

  /** The line at this place of the content; `count` when it lies behind all. */
  at(place: number, count: number): number {
    if (place <= 0 || this._pitch <= 0) return 0;
    if (!this._own.size) return Math.min(count, Math.floor(place / this._pitch));
    let low = 0;
    let high = count;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.startOf(middle + 1) <= place) low = middle + 1;
      else high = middle;
    }
    return low;
  }

  /** How long so many are together. */
  lengthOf(count: number): number {
    return count > 0 ? this.startOf(count) - this._gap : 0;
  }
}

import type { Box } from './Box';

/** The cells of a list by the index of the entry that each shows. */
export class Cells<C extends Box> {
  /** Those that have left the view stay as they are until another entry needs them. */
  private readonly _filled = new Map<number, C>();
  private readonly _hidden: C[] = [];

  constructor(private readonly _build: () => C) {}

  get(index: number): C | null {
    return this._filled.get(index) ?? null;
  }

  indexOf(cell: unknown): number {
    for (const [index, each] of this._filled) if (each === cell) return index;
    return -1;
  }

  /** A cell for an entry that has none: one whose entry is out of view, else a new one. */
  take(index: number, first: number, end: number): C {
    let cell = this._hidden.pop();
    if (!cell)
      for (const [old, each] of this._filled) {
        if (old >= first && old < end) continue;
        this._filled.delete(old);
        cell = each;
        break;
      }
    cell ??= this._build();
    this._filled.set(index, cell);
    return cell;
  }

  /** Hides all whose entry is out of view. */
  keep(first: number, end: number): void {
    for (const [index, cell] of this._filled) {
      if (index >= first && index < end) continue;
      this._filled.delete(index);
      this._hidden.push(cell);
      cell.visible = false;
    }
  }

  /** So many entries have left before all others, which stay in their cells. */
  moveUp(count: number): void {
    const filled = [...this._filled];
    this._filled.clear();
    for (const [index, cell] of filled)
      if (index >= count) this._filled.set(index - count, cell);
      else {
        this._hidden.push(cell);
        cell.visible = false;
      }
  }

  each(run: (cell: C, index: number) => void): void {
    for (const [index, cell] of this._filled) run(cell, index);
  }

  clear(): void {
    for (const cell of [...this._filled.values(), ...this._hidden]) cell.destroy();
    this._filled.clear();
    this._hidden.length = 0;
  }
}

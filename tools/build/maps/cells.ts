/** Pixels. */
export const CELL_WIDTH = 54;
export const CELL_HEIGHT = 36;

const BLOCKED = 1;
const MASKED = 2;
const SAFE = 4;

/** What a map's text says of a cell. */
const kinds: Readonly<Record<string, number>> = {
  /** Grass, and a way. */
  '.': 0,
  '=': 0,
  /** A paved square. */
  o: SAFE,
  /** Reeds. */
  '"': MASKED,
  /** Water, a pine, a rock, a house. */
  '~': BLOCKED,
  '^': BLOCKED,
  '*': BLOCKED,
  H: BLOCKED,
};

/** How many cells behind it something hides. */
const heights: Readonly<Record<string, number>> = { '^': 3, H: 1 };

/** A map, a letter for each cell. */
export class Cells {
  readonly width: number;
  readonly height: number;

  private constructor(private readonly _rows: readonly string[]) {
    this.width = _rows[0].length;
    this.height = _rows.length;
  }

  static of(text: string): Cells {
    return new Cells(text.trimEnd().split('\n'));
  }

  at(x: number, y: number): string {
    return this._rows[y]?.[x] ?? '';
  }

  each(visit: (x: number, y: number, kind: string) => void): void {
    for (let y = 0; y < this.height; y++) for (let x = 0; x < this.width; x++) visit(x, y, this.at(x, y));
  }

  /** As the client reads them. */
  flags(): number[] {
    const flags: number[] = [];
    this.each((x, y, kind) => {
      const isBehind = [1, 2, 3].some((far) => (heights[this.at(x, y + far)] ?? 0) >= far);
      flags.push(kinds[kind] | (isBehind ? MASKED : 0));
    });
    return flags;
  }

  /** What is wrong with it. */
  get faults(): string[] {
    return this._rows.flatMap((row, i) => {
      const unknown = [...row].findIndex((kind) => !Object.hasOwn(kinds, kind));
      if (unknown >= 0) return [`:${i + 1}:${unknown + 1} "${row[unknown]}" is no kind of cell`];
      return row.length === this.width ? [] : [`:${i + 1}:1 the row has ${row.length} cells in place of ${this.width}`];
    });
  }
}

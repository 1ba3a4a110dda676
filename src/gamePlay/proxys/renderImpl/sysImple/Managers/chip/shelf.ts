/** Cells across the shelf of a hero. */
export const COLUMNS = 7;
/** Cells down. */
export const ROWS = 5;

/** Cells across and down, by the shape that tables name. */
export const shapes: readonly (readonly [wide: number, high: number])[] = [
  [1, 1],
  [1, 2],
  [2, 1],
  [2, 2],
];

export interface Place {
  readonly posx: number;
  readonly posy: number;
}
/** A piece on the shelf. */
export interface Placed extends Place {
  readonly shape: number;
}

/** Which cells of a shelf are taken. */
export class Shelf {
  private readonly _taken = new Set<number>();

  constructor(pieces: Iterable<Placed> = []) {
    for (const piece of pieces) this.put(piece);
  }

  put(piece: Placed): void {
    for (const cell of cellsOf(piece)) this._taken.add(cell);
  }

  fits(piece: Placed): boolean {
    const [wide, high] = shapes[piece.shape] ?? shapes[0];
    const { posx, posy } = piece;
    const isInside = posx >= 0 && posy >= 0 && posx + wide <= COLUMNS && posy + high <= ROWS;
    return isInside && cellsOf(piece).every((cell) => !this._taken.has(cell));
  }

  /** The first free place for a shape, line by line; null when there is none. */
  placeFor(shape: number): Place | null {
    for (let posy = 0; posy < ROWS; posy++)
      for (let posx = 0; posx < COLUMNS; posx++) if (this.fits({ shape, posx, posy })) return { posx, posy };
    return null;
  }
}

export function cellsOf({ posx, posy, shape }: Placed): number[] {
  const [wide, high] = shapes[shape] ?? shapes[0];
  return Array.from({ length: wide * high }, (_, i) => (posy + Math.floor(i / wide)) * COLUMNS + posx + (i % wide));
}

/** A piece that could stand on a shelf, and what it is worth there. */
export interface Candidate {
  readonly id: string;
  readonly shape: number;
  readonly worth: number;
  /** Alike ones, of which only so many may stand there. */
  readonly kind: number;
  readonly most: number;
}

/** Fills a shelf with what is worth most for its room. */
export function arrange(candidates: readonly Candidate[]): (Place & { readonly id: string })[] {
  const shelf = new Shelf();
  const counts = new Map<number, number>();
  const density = ({ shape, worth }: Candidate): number => worth / (shapes[shape][0] * shapes[shape][1]);
  return [...candidates]
    .sort((a, b) => density(b) - density(a) || b.shape - a.shape)
    .flatMap(({ id, kind, most, shape, worth }) => {
      const place = worth > 0 && (counts.get(kind) ?? 0) < most ? shelf.placeFor(shape) : null;
      if (!place) return [];
      shelf.put({ ...place, shape });
      counts.set(kind, (counts.get(kind) ?? 0) + 1);
      return [{ ...place, id }];
    });
}

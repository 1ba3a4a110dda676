/** Cells across the shelf of a hero. */
const COLUMNS = 7;
/** Cells down. */
const ROWS = 5;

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
interface Placed extends Place {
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

function cellsOf({ posx, posy, shape }: Placed): number[] {
  const [wide, high] = shapes[shape] ?? shapes[0];
  return Array.from({ length: wide * high }, (_, i) => (posy + Math.floor(i / wide)) * COLUMNS + posx + (i % wide));
}

/** A piece that could stand on a shelf, and what it is worth there. */
interface Candidate {
  readonly id: string;
  readonly shape: number;
  readonly worth: number;
  /** Alike ones, of which only so many may stand there. */
  readonly kind: number;
  readonly most: number;
  /** The suit that it belongs to; 0 is none. */
  readonly suit: number;
}

type Arrangement = (Place & { readonly id: string })[];

/**
 * The shelf that is worth most as a whole. Suits count once there are enough of their pieces, so each way to have them is
 * tried; `needs` tells these numbers. What stands there stays unless something is better.
 */
export function arrangeBest(
  candidates: readonly Candidate[],
  standing: Arrangement,
  needs: (suit: number) => readonly number[],
  worthOf: (shelf: Arrangement) => number,
): Arrangement {
  let best = standing;
  let worth = worthOf(standing);
  const isBetter = (shelf: Arrangement): boolean => {
    const more = worthOf(shelf);
    if (more <= worth) return false;
    best = shelf;
    worth = more;
    return true;
  };
  isBetter(arrange(candidates));
  const wanted = new Map<number, number>();
  const suits = [...new Set(candidates.map(({ suit }) => suit))].filter(Boolean);
  for (const suit of suits) {
    const before = wanted.get(suit) ?? 0;
    for (const need of needs(suit)) {
      const trial = new Map(wanted).set(suit, need);
      if (isBetter(arrange(candidates, trial))) wanted.set(suit, need);
    }
    if (!wanted.get(suit)) wanted.set(suit, before);
  }
  return best;
}

/** Fills a shelf with what is worth most for its room, so many pieces of some suits first. */
export function arrange(
  candidates: readonly Candidate[],
  wanted: ReadonlyMap<number, number> = new Map(),
): Arrangement {
  const shelf = new Shelf();
  const counts = new Map<number, number>();
  const density = ({ shape, worth }: Candidate): number => worth / (shapes[shape][0] * shapes[shape][1]);
  const sorted = [...candidates].sort((a, b) => density(b) - density(a) || b.shape - a.shape);
  const taken = new Map<number, number>();
  const first = new Set(
    sorted.filter(({ suit }) => {
      const count = taken.get(suit) ?? 0;
      taken.set(suit, count + 1);
      return count < (wanted.get(suit) ?? 0);
    }),
  );
  return [...first, ...sorted.filter((each) => !first.has(each))].flatMap(({ id, kind, most, shape, worth }) => {
    const place = worth > 0 && (counts.get(kind) ?? 0) < most ? shelf.placeFor(shape) : null;
    if (!place) return [];
    shelf.put({ ...place, shape });
    counts.set(kind, (counts.get(kind) ?? 0) + 1);
    return [{ ...place, id }];
  });
}

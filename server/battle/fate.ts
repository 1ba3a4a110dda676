import type { Book } from '../game/Book';
import type { Army } from './Army';

/** The function that players know it by. */
const FATE = 92;

interface Fate {
  /** The strength of those at home, in hundredths of the stronger side's. */
  readonly score: number;
  /** "23_8|8_2", for the side that leads. */
  readonly attrs: string;
}

const NONE: Fate = { score: 0, attrs: '' };

/** Whoever has the stronger heroes at home fights better: the further it leads, the more. */
export function fatesOf(book: Book, insid: number, sides: readonly [Army, Army | undefined]): readonly [Fate, Fate] {
  const from = book.row('mydb_FunctionOpen_tbl', FATE)?.['开启等级|d'] ?? 0;
  const counts =
    book.row('mydb_fightins_tbl', insid)?.['天命生效|d'] && sides.every((side) => (side?.level ?? 0) >= from);
  if (!counts) return [NONE, NONE];
  const strengths = sides.map((side) => side?.atHome?.() ?? 0);
  const most = Math.max(1, ...strengths);
  const [left, right] = strengths.map((strength) => Math.round((100 * strength) / most));
  const fate = (score: number, other: number): Fate => {
    const level = book.table('mydb_tianming_tbl').findLast((row) => score - other >= row['weiShiCha|d']);
    return { score, attrs: level?.['attr|s'] ?? '' };
  };
  return [fate(left, right), fate(right, left)];
}

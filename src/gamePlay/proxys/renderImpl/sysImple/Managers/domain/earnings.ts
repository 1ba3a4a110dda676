import type { GridEntry } from '#game';
import { CoinType } from '#game';

interface Yielding {
  readonly src: readonly { readonly type: number; readonly value: number }[];
}

/** What a row brings in so many minutes; -1 is one. */
export const earnedBy = ({ src }: Yielding, count = -1): GridEntry[] =>
  src.flatMap(({ type, value }) => {
    const dwCount = count === -1 ? value : Math.floor(value * count);
    return dwCount > 0 ? [{ dwBaseId: CoinType.getCoinItem(type), dwCount }] : [];
  });

import type { stDezhouData } from '#netData';
import type { LuckyWelfareBagTpl } from './LuckyWelfareBagTpl';

/** One bag of a row. */
export interface Bag {
  /** What was found in its row, and in which bag; none before. */
  readonly data: stDezhouData | null;
  /** Its place and its row, from 1 on. */
  readonly nPos: number;
  readonly floor: number;
  /** Rows that were opened. */
  readonly curFloor: number;
  /** It stands as it is, without opening before the player's eyes. */
  readonly bOpen: boolean;
}

export interface BagFloor {
  readonly tpl: LuckyWelfareBagTpl;
  readonly data: stDezhouData | null;
  readonly rwdArr: readonly Bag[];
}

export const floorsOf = (
  tpls: readonly LuckyWelfareBagTpl[],
  found: readonly stDezhouData[],
  bOpen: boolean,
): readonly BagFloor[] =>
  tpls.map((tpl, i) => {
    const data = found[i] ?? null;
    const rwdArr = Array.from({ length: tpl.wefbagNum }, (_, bag) => ({
      data,
      nPos: bag + 1,
      floor: i + 1,
      curFloor: found.length,
      bOpen,
    }));
    return { tpl, data, rwdArr };
  });

/** Three rows are in sight: the one that stands first, counted from 1, for the row that was opened last. */
export const firstInSight = (floors: number, current: number): number => Math.max(1, Math.min(current, floors - 2));

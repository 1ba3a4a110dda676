import type { Box, List } from '#engine';
import type { pbWarHornInfo } from '#netData';
import { BitTools } from '#src/game/orv/render/sysTools/utils/BitTools';
import type { RewardTpl } from './RewardTpl';

/** How a player stands with a row of a pass. */
export interface PassRow {
  readonly tpl: RewardTpl;
  /** Its neighbours in the round. */
  readonly preTpl: RewardTpl | null;
  readonly nextTpl: RewardTpl | null;
  /** The score reaches it. */
  readonly canGet: boolean;
  readonly freeGot: boolean;
  readonly rmbGot: boolean;
  /** The paid side is open. */
  readonly pay: boolean;
  readonly score: number;
  /** Stands in place of the threshold. */
  readonly labPointsLab?: string;
  /** The row to look at first. */
  readonly spe?: boolean;
}

/** More points would bring nothing. */
export const isPassFull = (rows: readonly PassRow[]): boolean => rows.length > 0 && rows.every(({ canGet }) => canGet);

type Claimed = Pick<pbWarHornInfo, 'nawardfreelog' | 'nawardlog'>;

export function passRows(
  tpls: readonly RewardTpl[],
  claimed: Claimed | null,
  score: number,
  pay: boolean,
): readonly PassRow[] {
  const has = (log: keyof Claimed, order: number): boolean =>
    !!claimed && BitTools.getBitBoolean(Number(claimed[log]), order);
  return tpls.map((tpl, i) => ({
    tpl,
    preTpl: tpls[i - 1] ?? null,
    nextTpl: tpls[i + 1] ?? null,
    pay,
    score,
    canGet: score >= tpl.con,
    freeGot: has('nawardfreelog', tpl.order),
    rmbGot: has('nawardlog', tpl.order),
  }));
}

/** Not all rows have a free gift. */
export const isClaimable = ({ canGet, freeGot, pay, rmbGot, tpl }: PassRow): boolean =>
  canGet && ((pay && !rmbGot) || (tpl.free.length > 0 && !freeGot));

/** Where the player stands: the first row to claim, else the next to reach, is the third in sight. */
export function showNext<C extends Box<PassRow>>(list: List<C>): void {
  const rows = list.array as readonly PassRow[];
  const next = [isClaimable, (row: PassRow) => !row.canGet].map((fits) => rows.findIndex(fits)).find((at) => at >= 0);
  list.scrollTo(Math.max(0, (next ?? rows.length) - 2));
}

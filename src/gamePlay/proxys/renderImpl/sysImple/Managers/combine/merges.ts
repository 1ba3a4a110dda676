import type { ItemEntry } from '#game';
import { CoinType, EquipTpl, MyLogicData, TplTable, WealthType } from '#game';

/** So many pieces of one kind become one of the next grade. */
export interface Merge {
  readonly id: number;
  readonly slot: number;
  readonly reqId: number;
  readonly reqCnt: number;
  readonly reqGold: number;
}

const PLAIN = 1;

/** By the slot of what comes out, from the lowest grade on. */
export function allMerges(): readonly Merge[][] {
  const rows = TplTable.getTbl(EquipTpl).getFlattenList();
  const merges = [...rows]
    .sort((a, b) => a.grade - b.grade)
    .flatMap(({ com: [id, reqCnt, reqGold], id: reqId, type }): Merge[] => {
      const made = type === PLAIN && reqCnt ? EquipTpl.queryByID(id) : null;
      return made ? [{ id, slot: made.index, reqId, reqCnt, reqGold }] : [];
    });
  return [0, 1, 2, 3].map((slot) => merges.filter((merge) => merge.slot === slot));
}

/** Pieces with a gem don't count: it would be lost. */
export const stockOf = (id: number): number =>
  MyLogicData.data.bag
    .getItemsByBaseId(id)
    .reduce((sum, { dwCount, gemstoneID }) => sum + (gemstoneID ? 0 : dwCount), 0);

export const canMerge = ({ reqCnt, reqGold, reqId }: Merge): boolean =>
  stockOf(reqId) >= reqCnt && CoinType.getCoinNum(WealthType.GOLD) >= reqGold;

/** All that a slot's pieces can become: what one merger makes goes into the next. */
export function mergeAll(chain: readonly Merge[], stock = stockOf): { items: ItemEntry[]; gold: number } {
  const items: ItemEntry[] = [];
  let gold = 0;
  let made = 0;
  chain.forEach(({ reqCnt, reqGold, reqId }, i) => {
    const all = stock(reqId) + made;
    if (all >= reqCnt) {
      made = Math.floor(all / reqCnt);
      gold += made * reqGold;
    } else if (made) {
      items.push({ dwBaseId: chain[i - 1].id, dwCount: made });
      made = 0;
    }
  });
  if (made) items.push({ dwBaseId: chain[chain.length - 1].id, dwCount: made });
  return { items, gold };
}

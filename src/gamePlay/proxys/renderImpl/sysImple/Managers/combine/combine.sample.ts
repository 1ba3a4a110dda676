/*
 * Plays the server for request 3.100 in the sample game and answers with 3.101. A single merger
 * goes straight to merge; a batch walks the slot from the lowest grade up, so that what one step
 * makes can feed the next.
 */
import type { pbMerageEquip_WX } from '#netData';
import { GOLD, numbers, sample } from '#sample';

const Refusal = { NOT_FOUND: 1, TOO_FEW: 2, TOO_DEAR: 3 } as const;
const PLAIN = 1;

/** Gear becomes gear of the next grade. Pieces with a gem are left alone. */
export default sample((player) => {
  const rowOf = (id: number) => player.row('mydb_item_equip_tbl', id);
  const free = (id: number) => player.pilesOf(id).filter(({ gemstoneID }) => !gemstoneID);
  // Refuses before anything is taken: pieces are counted first, then the gold is paid, and only
  // then are pieces used up.
  const merge = (from: number, count: number): { code: number; made: number } => {
    const row = rowOf(from);
    const [[made, needed, gold] = []] = numbers(row?.['com|s']);
    if (row?.['type|d'] !== PLAIN || !needed || count < 1) return { code: Refusal.NOT_FOUND, made: 0 };
    const pieces = free(from).slice(0, needed * count);
    if (pieces.length < needed * count) return { code: Refusal.TOO_FEW, made: 0 };
    if (!player.pay(`${GOLD}_${gold * count}`)) return { code: Refusal.TOO_DEAR, made: 0 };
    for (const { i64ItemID } of pieces) player.use(i64ItemID);
    player.gain(`${made}_${count}`);
    player.did('craft', count);
    return { code: 0, made };
  };
  /** As far up as pieces and money last. */
  const mergeAll = (slot: number) => {
    const chain = player
      .table('mydb_item_equip_tbl')
      .filter((row) => row['index|d'] === slot && row['type|d'] === PLAIN && row['com|s'])
      .sort((a, b) => a['grade|d'] - b['grade|d']);
    const made = new Map<number, number>();
    for (const row of chain) {
      const [[next, needed]] = numbers(row['com|s']);
      const count = Math.floor(free(row['id|d']).length / needed);
      // A step without enough pieces or gold is skipped, and the walk goes on with the next grade.
      if (!count || merge(row['id|d'], count).code) continue;
      const used = made.get(row['id|d']) ?? 0;
      // Takes what this step used off the earlier yield. If 1 was made below and 3 are used here,
      // max(0, 1 - 3) gives 0, and the filter at the end leaves that entry out.
      if (used) made.set(row['id|d'], Math.max(0, used - count * needed));
      made.set(next, count);
    }
    return [...made].filter(([, count]) => count > 0);
  };
  const answer = ({ equippos, isbatch, srcequipid, targetnum }: pbMerageEquip_WX): void => {
    const one = isbatch ? null : merge(srcequipid, targetnum);
    const made = one ? [[one.made, targetnum] as const] : mergeAll(equippos);
    // A batch that made nothing is answered as too few pieces, whatever stopped it.
    const thecode = one?.code ?? (made.length ? 0 : Refusal.TOO_FEW);
    const items = thecode ? [] : made.map(([itemid, itemcount]) => ({ itemid, itemcount }));
    player.send('3.101', { thecode, items });
  };
  return { opensWith: 57, '3.100': answer };
});

import type { Item } from '#sample';
import { common, event, less, paidForTreasure, sample, setTreasure, treasureCosts } from '#sample';
import { heldTreasure } from './heldTreasure';

const WINDOW = 2;
const MOVE = 66;
const TARGET = 481; // 限时异宝转移的目标异宝
/** Of "28.93". */
const Ret = { CLOSED: 1, NO_SOURCE: 2, NO_TARGET: 4, UNFIT_TARGET: 5, UNFIT_SOURCE: 6, OTHER: 8 } as const;

/** Moves the level of a treasure in the bag to the new one that the event is about. */
export default sample((player) => {
  const run = event(player, WINDOW, MOVE);
  const move = (from: Item['i64ItemID'], to: Item['i64ItemID']) => {
    const source = heldTreasure(player, from);
    const target = heldTreasure(player, to);
    if (!run.isSeen) return { errcode: Ret.CLOSED };
    if (!source) return { errcode: Ret.NO_SOURCE };
    if (!target) return { errcode: Ret.NO_TARGET };
    if (target.dwBaseID !== player.setting(TARGET) || target.gemstoneID) return { errcode: Ret.UNFIT_TARGET };
    const row = player.rowWith('mydb_yibaozhihuan_tbl', { '道具id|d': source.dwBaseID });
    const level = source.gemstoneID ?? 0;
    if (!row || !level || source.dwBaseID === target.dwBaseID) return { errcode: Ret.UNFIT_SOURCE };
    if (!player.pay(row['消耗道具数量|s'])) return { errcode: Ret.OTHER };
    // Its grade stays, and what that has taken.
    const paid = paidForTreasure(player, source);
    const stays = common(paid, treasureCosts(player, { ...source, gemstoneID: 0 }));
    const before = paidForTreasure(player, target);
    setTreasure(player, source, { gemstoneID: 0 }, stays);
    setTreasure(player, target, { gemstoneID: level }, `${before}|${less(paid, stays)}`);
    return { errcode: 0, srcitemnewlev: 0, taritemnewlev: level };
  };

  return {
    opensWith: run,
    '28.93': ({ srcitemonlyid, targetitemonlyid }) =>
      player.send('28.93', { srcitemonlyid, targetitemonlyid, ...move(srcitemonlyid, targetitemonlyid) }),
  };
});

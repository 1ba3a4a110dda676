import { timer } from '#engine';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { neighbours } from '../neighbours';
import { wornBy } from '../wornBy';

/** The gem of what a hero wears in a slot moves into the gear that is put on there, if its socket is free. */
export function carryGem(onlyId: number, slot: number, { equipInfo, gemstoneID, i64Id }: ItemRecord): void {
  const worn = wornBy(onlyId, slot);
  const gem = worn?.gemstoneID ?? 0;
  if (!worn?.i64Id || !gem || !equipInfo?.inlayGem || gemstoneID) return;
  neighbours.gemManager?.sendREQ_OUTLAY(worn.i64Id, onlyId);
  // By then the hero wears it.
  timer.frameOnce(1, worn, () => neighbours.gemManager?.sendREQ_INLAY(gem, i64Id, onlyId));
}

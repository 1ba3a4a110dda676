import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A rank that heroes advance to. */
export class CardQuaTpl extends record('mydb_yingxiongjinjie_tbl', {
  id: '英雄阶数|d',
  level: '进阶所需等级|d',
  star: '进阶所需星数|d',
  /** "currency_amount" and "item_count". */
  costWealth: '升级消耗阅历|s',
  costItem: '升级消耗进阶丹|s',
  /** Of all ranks up to this one. */
  totalCostWealth: '消耗阅历总计|s',
  totalCostItem: '消耗进阶丹总计|s',
  cp: '评分|d',
}) {
  static queryByID(rank: number): CardQuaTpl | null {
    return TplTable.getTbl(CardQuaTpl).getTplInfo(rank);
  }
}

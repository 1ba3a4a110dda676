import type { Chance } from '#game';
import { chancesIn, record, TplTable } from '#game';

/** What an egg of the board may hold. */
export class EggPrizeTpl extends record('mydb_danzhong_tbl', {
  /** "item_count" */
  prize: '物品|s',
  weight: '权重|d',
}) {
  static get chances(): readonly Chance[] {
    return TplTable.getTbl(EggPrizeTpl)
      .getFlattenList()
      .flatMap(({ prize, weight }) => chancesIn(`${prize}_${weight}`));
  }
}

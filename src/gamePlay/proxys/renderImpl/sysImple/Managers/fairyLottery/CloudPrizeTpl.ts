import { chancesIn, record, TplTable } from '#game';

/** What may hang on the rope. */
export class CloudPrizeTpl extends record('mydb_xianqichoujiang_tbl', {
  id: '序号|d',
  /** "item_count" */
  prize: '奖励物品|s',
  weight: '权重|d',
}) {
  static get chances() {
    return TplTable.getTbl(CloudPrizeTpl)
      .getFlattenList()
      .flatMap(({ prize, weight }) => chancesIn(`${prize}_${weight}`));
  }
}

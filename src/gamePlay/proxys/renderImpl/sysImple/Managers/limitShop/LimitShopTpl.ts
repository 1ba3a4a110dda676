import { record, TplTable, VCus } from '#game';

/** A pack that is sold so often a day, a week or a month. */
export class LimitShopTpl extends record('mydb_xiangoushop_tbl', {
  index: '序号|d',
  /** One of `Period`. */
  type: '类型|d',
  /** Days of the server's age, the last one excluded; -1 has no end. */
  openTime: ['开启时间段|s', VCus.split2Int('|')],
  price: '价格|s',
  /** A row of the recharge table; packs below 0 are free. */
  nrechargeid: '充值档位|d',
  reward: ['奖励道具|s', VCus.splitAsItems],
  /** Purchases in a period. */
  count: '限购次数|d',
  group: '分组|d',
  hideGroup: '分组隐藏|d',
  title: '礼包名称|s',
}) {
  static get all(): readonly LimitShopTpl[] {
    return TplTable.getTbl(LimitShopTpl).getFlattenList();
  }

  isOpen(day: number): boolean {
    const [from, until] = this.openTime;
    return from <= day && (until === -1 || day < until);
  }
}

import { ReChargeData, record, TplTable, VCus } from '#game';

/** A card for all that the player has paid so far. */
export class MonCardTpl extends record('mydb_tequanka_tbl', {
  id: '序号|d',
  type: '种类|d',
  /** Premium currency paid for. */
  rawmoney: '累充金额|d',
  days: '持续天数|d',
  /** Of a day. */
  rwds: ['可领奖励|s', VCus.splitAsItems],
  name: '特权卡名称_su8|s',
  tabPic: '页签|s',
}) {
  static queryAll(): readonly MonCardTpl[] {
    return TplTable.getTbl(MonCardTpl).getAll();
  }

  /** Yuan. */
  get money(): number {
    return this.rawmoney / ReChargeData.PfYBRate;
  }
}

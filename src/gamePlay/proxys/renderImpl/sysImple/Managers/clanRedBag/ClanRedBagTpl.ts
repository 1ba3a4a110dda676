import { record, TplTable, VCus } from '#game';

/** A tier of red packets. */
export class ClanRedBagTpl extends record('mydb_guildhongbao_tbl', {
  id: '序号|d',
  /** Its place among what is sold as a packet, from 1. */
  gear: '充值档位|d',
  /** Shares. */
  num: '发放个数|d',
  /** Packets a day. */
  time: '发放次数|d',
  /** Seconds that it stays. */
  duration: '时间|d',
  min: '红包最小值|d',
  max: '红包最大值|d',
  smin: '单次最小值|d',
  smax: '单次最大值|d',
  cRate: '暴击概率|d',
  cPower: '暴击倍数|d',
  /** What the sender gets. */
  rwd: ['获得奖励|s', VCus.splitAsItems],
  res: '资源数量|d',
  resType: '资源类型|d',
  desc: '描述|s',
  redBagType: '红包类型|d',
  redBagName: '红包名称|s',
  /** Fen that earn one. */
  condParm: '条件参数|d',
  propType: '图标类型|d',
}) {
  static queryByID(id: number): ClanRedBagTpl | null {
    return TplTable.getTbl(ClanRedBagTpl).getTplInfo(id);
  }
  static queryAll(): readonly ClanRedBagTpl[] {
    return TplTable.getTbl(ClanRedBagTpl).getFlattenList();
  }
}

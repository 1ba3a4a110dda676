import { record, TplTable, VCus } from '#game';

/** A day of a happy week. */
export class HappyWeekTpl extends record('mydb_zhouzhoule_tbl', {
  index: '索引|d',
  type: '类型|d',
  id: '阶段|d',
  stageRwd: ['阶段奖励|s', VCus.splitAsItems],
  /** At once. */
  activeRwd: ['激活奖励|s', VCus.splitAsItems],
  desc: '领取描述|s',
  rechargeId: '充值档位|d',
}) {
  static queryByType(type: number): readonly HappyWeekTpl[] {
    return TplTable.getTbl(HappyWeekTpl).getTplInfo(0, { type }).list;
  }
}

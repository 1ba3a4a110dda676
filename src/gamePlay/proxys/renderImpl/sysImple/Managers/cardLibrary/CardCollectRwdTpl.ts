import { record, TplTable, VCus } from '#game';

/** What a camp's gallery points bring, once each. */
export class CardCollectRwdTpl extends record('mydb_tujianjiangli_tbl', {
  score: '积分|d',
  rwd: ['奖励|s', VCus.splitAsItems],
  camp: '阵营|d',
}) {
  /** In the order in which they are claimed. */
  static ofCamp(camp: number): readonly CardCollectRwdTpl[] {
    return TplTable.getTbl(CardCollectRwdTpl).getTplInfo(0, { camp }).list;
  }
}

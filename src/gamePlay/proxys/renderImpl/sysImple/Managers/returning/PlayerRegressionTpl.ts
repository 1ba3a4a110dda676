import { chosenTab, record, TplTable, VCus } from '#game';

/** A gift or an offer for somebody who has come back. */
export class PlayerRegressionTpl extends record('mydb_huiguihuodong_tbl', {
  index: '序号|d',
  /** One of `ReturnType`. */
  type: '类型|d',
  btnRes: '页签图标|s',
  picRes: '背景图|s',
  /** Days. */
  stayTime: '持续时间|d',
  rwd: ['奖励|s', VCus.splitAsItems],
  param1: '领奖条件|d',
  recId: '充值编号|s',
  limitCnt: '领取次数|d',
  reset: ['是否每日重置|d', VCus.boolean],
  desc: '文本1|s',
  bgRes: '文本2|s',
  subID: '排序|d',
}) {
  static queryByType(type: number): readonly PlayerRegressionTpl[] {
    return TplTable.getTbl(PlayerRegressionTpl)
      .getFlattenList()
      .filter((row) => row.type === type);
  }

  /** The picture of its tab while that is chosen. */
  get btnRes2(): string {
    return chosenTab(this.btnRes);
  }
}

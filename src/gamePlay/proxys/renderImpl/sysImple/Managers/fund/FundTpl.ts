import { record, TplTable, VCus } from '#game';

/** A reward of a fund. */
export class FundTpl extends record('mydb_jijin_tbl', {
  index: '排序|d',
  /** The fund, and the progress that it counts. */
  type: '基金类型|d',
  /** Its phase, from 1. */
  grade: '阶段|d',
  /** The reward's number in the phase, and its bit among those claimed. */
  order: '阶段奖励排序|d',
  /** What sells the phase. */
  rechargeid: '充值档位id|d',
  desc: '文字|s',
  rwd: ['奖励|s', VCus.splitAsItems],
  req: '奖励领取条件|d',
  /** A banner's name. */
  res: '美术宣传图|s',
  show: ['展示数值|s', VCus.split('_')],
}) {
  static queryByType(type: number): FundTpl[] {
    return TplTable.getTbl(FundTpl)
      .getAll()
      .filter((row) => row.type === type);
  }

  static queryByGrade(type: number, grade: number): FundTpl[] {
    return FundTpl.queryByType(type).filter((row) => row.grade === grade);
  }
}

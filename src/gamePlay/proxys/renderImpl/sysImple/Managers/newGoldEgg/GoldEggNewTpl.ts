import { record, VCus } from '#game';

/** A round of the golden eggs. */
export class GoldEggNewTpl extends record('mydb_huanlezadan_tbl', {
  id: '序号|d',
  mainId: '活动主id|d',
  round: '轮数|d',
  roundPrize: ['轮数奖励|s', VCus.splitAsItems],
  outerAward: ['外圈奖励|s', VCus.splitAsItems],
}) {}

import { record, VCus } from '#game';

/** What so many rounds bring. */
export class AdventureRoundTpl extends record('mydb_qimiaoquanshu_tbl', {
  id: '圈数|d',
  reward: ['奖励|s', VCus.splitAsItems],
}) {}

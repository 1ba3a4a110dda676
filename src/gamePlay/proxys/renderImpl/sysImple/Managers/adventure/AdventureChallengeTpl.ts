import { record, VCus } from '#game';

/** Somebody who bars the way. */
export class AdventureChallengeTpl extends record('mydb_qimiaorobot_tbl', {
  id: '索引|d',
  score: '战力|d',
  copyid: '副本id|d',
  reward: ['奖励|s', VCus.splitAsItems],
}) {}

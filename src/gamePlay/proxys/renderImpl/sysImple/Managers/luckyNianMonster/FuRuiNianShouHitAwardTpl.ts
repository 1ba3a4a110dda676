import { record } from '#game';

/** What is given for so much damage in all. */
export class FuRuiNianShouHitAwardTpl extends record('mydb_furuinianshoushanghai_tbl', {
  index: '序号|d',
  param1: '伤害目标|f',
  rwd0: '奖励|s',
}) {}

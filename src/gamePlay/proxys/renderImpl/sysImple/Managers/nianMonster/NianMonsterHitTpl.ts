import { record } from '#src/game/resource/pattern/resource/templates/record';

/** What is given for so much damage in all. */
export class NianMonsterHitTpl extends record('mydb_nianshoushanghai_tbl', {
  index: '序号|d',
  param1: '伤害目标|f',
  rwd0: '奖励|s',
}) {}

import { record } from '#game';

/** A boss across servers. */
export class CSBossTpl extends record('mydb_kuafuboss_tbl', {
  id: '主键|d',
  bossid: 'BOSSid|d',
  refTime: '刷新时间|d',
  insID: '关卡id|d',
  rwdScale: '奖励附加系数|d', // Idle: the rewards of each row already grow.
  name: 'BOSS名称|s',
  condi: '挑战条件|s',
  packRwd: '组包奖励|s',
  bossHP: 'BOSS血量|s',
  killRwd: '击杀奖励|s',
  oppoRwd: '概率奖励展示|s',
  chlgRwd: '挑战奖励|s',
}) {}

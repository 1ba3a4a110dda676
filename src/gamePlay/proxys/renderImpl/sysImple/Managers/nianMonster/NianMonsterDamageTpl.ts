import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A beast: each that comes is stronger than the one before. */
export class NianMonsterDamageTpl extends record('mydb_nianshou_tbl', {
  index: '序号|d',
  level: '等级|d',
  bossHp: ['BOSS血量|s', VCus.int],
  /** Its row among the monsters. */
  bossId: 'BOSSID|d',
  bossBody: '年兽形象|d',
  rwd: '副本伤害奖励|s',
}) {}

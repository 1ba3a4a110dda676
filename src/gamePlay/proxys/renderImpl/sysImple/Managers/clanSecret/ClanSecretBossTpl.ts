import { record, TplTable, VCus } from '#game';

/** A boss of the secret realm on one level. */
export class ClanSecretBossTpl extends record('mydb_mijingboss_tbl', {
  id: 'ID|d',
  /** Its realm. */
  type: 'boss类别|d',
  difficulty: '难度显示|s',
  Lev: '等级|d',
  /** Monsters as "id_place_life". */
  monsterID: '怪物ID|s',
  chlgRwds: ['挑战奖励|s', VCus.splitAsItems],
  killRwds: ['击杀奖励|s', VCus.splitAsItems],
  /** What all who fought get, and what some do. */
  rwd: ['必得奖励|s', VCus.splitAsItems],
  randRwds: ['概率奖励|s', VCus.splitAsItems],
  /** The guild's points of activity that wake it. */
  consume: '消耗活跃|d',
  buffCnt: 'buff数量|d',
  insId: '关卡ID|d',
  modelSize: '表示模型的比例|d',
}) {
  static find(type: number, level: number): ClanSecretBossTpl | undefined {
    return TplTable.getTbl(ClanSecretBossTpl)
      .getFlattenList()
      .find((row) => row.type === type && row.Lev === level);
  }

  get bossHp(): number {
    return this.monsterID.split('|').reduce((sum, monster) => sum + Number(monster.split('_')[2] ?? 0), 0);
  }
}

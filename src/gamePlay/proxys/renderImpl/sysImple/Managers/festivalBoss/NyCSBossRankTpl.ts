import { record, TplTable } from '#game';

/** How strong all who fight the boss of the fair are by now, and which boss it is. */
export class NyCSBossRankTpl extends record('mydb_xinyingxiongbuffboss_tbl', {
  index: '序号|d',
  fightinsId: '生效副本ID|d',
  /** Experience of all players that leads there. */
  exp: '累计经验值目标|d',
  buff: '增益状态赋予|s',
  buffText: '增益状态描述文本|s',
  buffLev: '增益等级|d',
  bossId: 'BOSS怪物ID|d',
}) {
  static all(): readonly NyCSBossRankTpl[] {
    return TplTable.getTbl(NyCSBossRankTpl).getFlattenList();
  }

  static ofLevel(level: number): NyCSBossRankTpl | undefined {
    return NyCSBossRankTpl.all().findLast(({ buffLev }) => buffLev === level);
  }
}

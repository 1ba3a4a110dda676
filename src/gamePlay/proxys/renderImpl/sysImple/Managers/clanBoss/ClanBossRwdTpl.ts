import { record, TplTable, VCus } from '#game';

/** What a place in the ranking of a boss brings. */
export class ClanBossRwdTpl extends record('mydb_guildbosspaihang_tbl', {
  id: 'id|d',
  /** The chapter. */
  bossID: '章节|d',
  /** The last place that the row is for. */
  rank: '名次|d',
  rwds: ['奖励内容|s', VCus.splitAsItems],
}) {
  static ofBoss(chapter: number): ClanBossRwdTpl[] {
    return TplTable.getTbl(ClanBossRwdTpl)
      .getFlattenList()
      .filter(({ bossID }) => bossID === chapter);
  }
}

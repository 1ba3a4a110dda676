/*
 * Reads the table of chieftains and finds the row of a weekday, from which the creature is then
 * looked up by its bossId.
 */
import { QueryTools, record, TplTable, VCus } from '#game';

/** Which chieftain comes on which weekday. */
export class ClanLeaderTpl extends record('mydb_gonghuishouling_tbl', {
  id: 'BOSSID|d',
  bossId: 'BOSS形象|d',
  instanceId: '副本编号|d',
  buffId: 'BUFF|d',
  /** From 0, Sunday. */
  week: '周几开启|s',
  rwd: ['预约奖励|s', VCus.splitAsItems],
  bossRwd: ['奖励预览|s', VCus.splitAsItems],
}) {
  /**
   * The column is text, so the number is compared as text. Sunday is 0, hence 7 finds nothing and
   * gives null.
   */
  static queryByWeek(week: number): ClanLeaderTpl | null {
    return (
      TplTable.getTbl(ClanLeaderTpl)
        .getFlattenList()
        .find((row) => row.week === `${week}`) ?? null
    );
  }

  get fellowTpl() {
    return QueryTools.getCretTpl(this.bossId);
  }
}

/*
 * Describes one floor of the trial tower as a table row that is found by its level, and gathers
 * its three pairs of instance and recommended power into one list.
 */
import type { FoeTeam } from '#game';
import { record, TplTable } from '#game';

/** A floor of the trial tower. */
export class PracticeTowerTpl extends record('mydb_shilianzhitajiangli_tbl', {
  index: '索引|d',
  insID: '副本编号|d',
  recommandCP: '推荐战力|d',
  insIDTwoTeam: '二队副本编号|d',
  recommandCPTwoTeam: '二队推荐战力|d',
  insIDThreeTeam: '三队副本编号|d',
  recommandCPThreeTeam: '三队推荐战力|d',
  type: '关卡类型|d',
  openDay: '开服天数|d',
  model: '守关模型|s',
  first4Com: '首通奖励|s',
  rwd4Com: '通关奖励|s',
  rwd4MopUp: '扫荡奖励|s',
}) {
  static queryByLevel(level: number): PracticeTowerTpl | null {
    return TplTable.getTbl(PracticeTowerTpl).getTplInfo(level);
  }

  /** Whom each of the player's teams meets. */
  get teams(): readonly FoeTeam[] {
    // An insID of 0 means that there is no such team: 7, 8 and 0 give two entries, in team order.
    return [
      { insID: this.insID, power: this.recommandCP },
      { insID: this.insIDTwoTeam, power: this.recommandCPTwoTeam },
      { insID: this.insIDThreeTeam, power: this.recommandCPThreeTeam },
    ].filter(({ insID }) => insID > 0);
  }
}

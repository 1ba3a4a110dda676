import { record, TplTable, VCus } from '#game';

/** A tier of the guilds, by their points. */
export class CBStageTpl extends record('mydb_guildWarduanwei_tbl', {
  id: '段位|d',
  /** The least points and the most. */
  scoreSec: ['分数区间|s', VCus.split2Int('_')],
  name: '段位名称|s',
  bgEff: '图标资源id|s',
  fgEff: '图标特效|s',
  seasonRwd: ['赛季奖励|s', VCus.splitAsItems],
  winRwd: ['获胜宝箱|s', VCus.splitAsItems],
  failRwd: ['失败宝箱|s', VCus.splitAsItems],
  topClanRwd: '最强公会奖励|s', // Idle: it comes by mail.
  topPlayerRwd: '最强个人奖励|s', // Idle: it comes by mail.
  likeRwd: '膜拜奖励|s', // Idle: the server's answer brings it.
  nameRes: '段位名称资源|s', // Idle: the name is written.
  icon: '段位小图标|s',
}) {
  static get all(): readonly CBStageTpl[] {
    return TplTable.getTbl(CBStageTpl).getFlattenList();
  }

  static atScore(score: number): CBStageTpl {
    const rows = CBStageTpl.all;
    return rows.findLast(({ scoreSec: [least] }) => score >= least) ?? rows[0];
  }
}

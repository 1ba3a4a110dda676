import { record, TplTable, VCus } from '#game';

/** A tier of the ladder. */
export class KRLevTpl extends record('mydb_duanwei_tbl', {
  id: '段位ID|d',
  name: '段位名称|s',
  /** Season points at its top, and between its bottom and top. */
  totalPoints: '需要积分|d',
  reqPoints: '段位积分|d',
  /** What defeats take first. */
  downPoints: '缓冲积分|d',
  levRwd: ['首达奖励|s', VCus.splitAsItems],
  seasonRwd: ['赛季奖励|s', VCus.splitAsItems],
  icon: '段位图标|s',
  /** Victories of the series that leads on, and its fights: "2_3". */
  upLevReq: ['升段赛胜利场数|s', VCus.split2Int('_')],
}) {
  static query(id: number): KRLevTpl | null {
    return TplTable.getTbl(KRLevTpl).getTplInfo(id);
  }
}

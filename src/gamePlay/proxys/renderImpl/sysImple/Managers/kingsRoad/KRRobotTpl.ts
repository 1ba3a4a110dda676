import { record, TplTable } from '#game';

/** Somebody on the ladder who is no player. */
export class KRRobotTpl extends record('mydb_duanweijiqiren_tbl_utf8', {
  id: '机器人ID|d',
  name: '名字|s',
  lev: '等级|d',
  portID: '头像ID|d',
  points: '积分|d',
  team: '阵容1|s',
  cp: '阵容1战力|d',
}) {
  static query(id: number): KRRobotTpl | null {
    return TplTable.getTbl(KRRobotTpl).getTplInfo(id);
  }
}

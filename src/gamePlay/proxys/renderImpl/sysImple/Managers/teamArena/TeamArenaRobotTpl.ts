import { record, TplTable } from '#game';

/** A companion or rival whom no player stands behind. */
export class TeamArenaRobotTpl extends record('mydb_zuduijiqiren_tbl_utf8', {
  id: '机器人id|d',
  name: '名字_su8|s',
  level: '等级|d',
  head: '头像id|d',
  body: '形象id|d',
  point: '积分|d',
  fmt: '阵容|s',
  cp: '阵容战力|d',
}) {
  static queryByID(id: number | string): TeamArenaRobotTpl | null {
    return TplTable.getTbl(TeamArenaRobotTpl).getTplInfo(Number(id));
  }
}

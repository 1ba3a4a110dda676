import { record, TplTable } from '#game';

/** Somebody of the arena who is no player. */
export class JZJCTRobotTpl extends record('mydb_mijingjiqiren_tbl_utf8', {
  id: '机器人ID|d',
  name: '名字|s',
  lev: '等级|d',
  portID: '头像ID|d',
  modelID: '形象ID|d',
  headFarmid: '头像框ID|d',
  points: '积分|d',
  /** Heroes and their places: "200806_0|200706_1". */
  cards1: '阵容1|s',
  cards2: '阵容2|s',
  cards3: '阵容3|s',
  cp1: '阵容1战力|d',
  cp2: '阵容2战力|d',
  cp3: '阵容3战力|d',
}) {
  static queryByID(id: number): JZJCTRobotTpl | null {
    return TplTable.getTbl(JZJCTRobotTpl).getTplInfo(id);
  }
}

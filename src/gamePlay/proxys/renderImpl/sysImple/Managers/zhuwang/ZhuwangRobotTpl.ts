import { record, TplTable } from '#game';

/** Somebody in the arena who is no player. */
export class ZhuwangRobotTpl extends record('mydb_zhuwangjiqiren_tbl_utf8', {
  index: '索引|d',
  rankId: '段位ID|d',
  name: '名字|s',
  headIcon: '头像|s',
  lev: '等级|d',
  rankName: '段位名称|s',
  /** Heroes and their places: "1001009_0|1002010_1". */
  cards1: '刷怪信息1|s',
  cards2: '刷怪信息2|s',
  cards3: '刷怪信息3|s',
}) {
  static query(id: number): ZhuwangRobotTpl | null {
    return TplTable.getTbl(ZhuwangRobotTpl).getTplInfo(id);
  }
}

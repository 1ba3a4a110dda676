import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** Opponents that no player stands behind. */
export class ArenaRobotTpl extends record('mydb_racebot_tbl_utf8', {
  id: '排名|d',
  head: '头像id|s',
  name: '名字_su8|s',
  /** Heroes and their places: "1001009_0|1002010_1". */
  card: '阵容|s',
}) {
  static queryByID(id: number): ArenaRobotTpl | null {
    return TplTable.getTbl(ArenaRobotTpl).getTplInfo(id);
  }
}

import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** Rivals that no player stands behind. */
export class ArenaRobotTpl extends record('mydb_racebot_tbl_utf8', {
  /** The rank that they hold at first. */
  id: '排名|d',
  head: ['头像id|s', (_: object, name: string) => (name ? `${name}.png` : '')],
  name: '名字_su8|s',
  sex: '性别|d',
  lev: '等级|d',
  fightscore: '战力|d',
  /** Heroes and their places: "1001009_0|1002010_1". */
  card: '阵容|s',
  wing: '翅膀外观|s', // Idle: nobody wears one.
  warbeam: '光环外观|s', // Idle: nobody wears one.
}) {
  static queryByID(id: number): ArenaRobotTpl | null {
    return TplTable.getTbl(ArenaRobotTpl).getTplInfo(id);
  }

  get cp(): number {
    return this.fightscore;
  }
}

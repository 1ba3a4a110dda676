import type { Person, Player } from '#sample';
import { robotOf } from '#sample';

/** What a sorted list has at a place that can lie between two. */
function between(list: readonly number[], place: number): number {
  const at = Math.floor(place);
  const next = list[at + 1] ?? list[at];
  return Math.round(list[at] + (next - list[at]) * (place - at));
}

/** The battlefield groups, by level, and the robots that fight there. */
export class GodGroups {
  readonly rows = this._player.table('mydb_wushentanfenzu_tbl');
  /** Those of the ladder and of the tower. There heroes are stronger than at home: here all are as strong as on the ladder. */
  readonly robots = this._player.known('god robots', () => {
    const ladder = this._player.table('mydb_duanweijiqiren_tbl_utf8').map((row) => ({
      name: row['名字|s'],
      level: row['等级|d'],
      power: row['阵容1战力|d'],
      team: row['阵容1|s'],
    }));
    const tower = this._player.table('mydb_bazhezhitajiqiren_tbl').map((row) => ({
      name: row['名字_utf8|s'],
      level: row['等级|d'],
      power: row['战斗力|d'],
      team: row['阵容|s'],
    }));
    const powers = ladder.map(({ power }) => power).sort((a, b) => b - a);
    const all = [...ladder, ...tower]
      .sort((a, b) => b.power - a.power)
      .map((robot, i, { length }) => ({ ...robot, power: between(powers, (i / length) * powers.length) }));
    const size = Math.floor(all.length / this.rows.length);
    return this.rows.map((_, type) => {
      const [least, most] = this._levelsOf(type);
      return all.slice(type * size, (type + 1) * size).map((robot, i) => {
        const level = Math.min(most, Math.max(least, robot.level));
        return robotOf({ ...robot, level, id: -(type * size + i + 1) });
      });
    });
  });

  constructor(private readonly _player: Player) {}

  fieldOf({ level }: Person): number {
    const type = this.rows.findIndex((row) => level >= Number(row['等级区间|s'].split('_')[0]));
    return this.rows[type < 0 ? this.rows.length - 1 : type]['分组类型|d'];
  }

  private _levelsOf(type: number): number[] {
    return this.rows
      .find((row) => row['分组类型|d'] === type)!
      ['等级区间|s'].split('_')
      .map(Number);
  }
}

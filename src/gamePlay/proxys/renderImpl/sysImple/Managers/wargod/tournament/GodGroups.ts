import type { Person, Player } from '#sample';
import { robotOf } from '#sample';

/** Robots of each group. */
const SIZE = 80;

/** The battlefield groups, by level, and the robots that fight there. */
export class GodGroups {
  readonly rows = this._player.table('mydb_wushentanfenzu_tbl');
  /** Those of the ladder and of the tower. There borrowed heroes fight: here all are as strong as others of their level on the ladder. */
  readonly robots = this._player.known('god robots', () => {
    const ladder = this._player.table('mydb_duanweijiqiren_tbl_utf8').map((row) => ({
      name: row['名字|s'],
      level: row['等级|d'],
      power: row['阵容1战力|d'],
      team: row['阵容1|s'],
    }));
    const powerAt = (level: number): number =>
      ladder.toSorted((a, b) => Math.abs(a.level - level) - Math.abs(b.level - level))[0].power;
    const tower = this._player.table('mydb_bazhezhitajiqiren_tbl').map((row) => ({
      name: row['名字_utf8|s'],
      level: row['等级|d'],
      power: powerAt(row['等级|d']),
      team: row['阵容|s'],
    }));
    const all = [...ladder, ...tower].sort((a, b) => b.power - a.power);
    return this.rows.map((_, type) => {
      const [least, most] = this._levelsOf(type);
      const levelHere = ({ level }: Pick<Person, 'level'>): number => Math.min(most, Math.max(least, level));
      const away = (robot: Pick<Person, 'level'>): number => Math.abs(robot.level - levelHere(robot));
      const near = all.toSorted((a, b) => away(a) - away(b));
      // Weak ones and strong ones of the group; where they are too few, those who are next to it.
      const step = Math.max(1, near.filter((robot) => !away(robot)).length / SIZE);
      return Array.from({ length: SIZE }, (_, i) => {
        const robot = near[Math.floor(i * step)];
        return robotOf({ ...robot, level: levelHere(robot), id: -(type * SIZE + i + 1) });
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

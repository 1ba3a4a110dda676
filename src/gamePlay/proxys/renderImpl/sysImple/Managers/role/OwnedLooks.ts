import type { pbOwnedLook } from '#netData';
import type { Player, Row } from '#sample';
import { guildsOf, ofEach, Position } from '#sample';

type Table = 'mydb_title_tbl' | 'mydb_touxiangkuang_tbl' | 'mydb_qipaokuang_tbl';
/** Columns that the tables share. */
type Earned = Row<'mydb_title_tbl'>;

/** Titles, frames or bubbles of a player, as the server keeps them. Some come with deeds, others are given, and some go again. */
export class OwnedLooks {
  private readonly _owned = new Map<number, pbOwnedLook>();
  private readonly _earned: ReadonlyMap<number, Earned>;

  constructor(
    private readonly _player: Player,
    table: Table,
    /** The column with the seconds that one stays. */
    private readonly _stays?: string,
  ) {
    const rows = _player.table(table) as readonly Earned[];
    this._earned = new Map(rows.map((row) => [Object.values(row)[0] as number, row]));
  }

  get all(): readonly pbOwnedLook[] {
    return [...this._owned.values()];
  }
  has(id: number): boolean {
    const look = this._owned.get(id);
    return !!look && (!look.endtime || look.endtime > this._player.now);
  }

  /** One of them is only here until `turn`. */
  get hasEnded(): boolean {
    return this.all.some(({ endtime, id }) => endtime && !this.has(id));
  }

  /** False when there is none such. */
  give(id: number): boolean {
    const row = this._earned.get(id);
    if (!row) return false;
    const stays = this._stays ? Number((row as Readonly<Record<string, string | number>>)[this._stays]) : 0;
    this._owned.set(id, { id, endtime: stays && this._player.now + stays });
    return true;
  }

  /** Whether something has come by what was done, or has ended. */
  turn(): boolean {
    const before = [...this._owned.keys()].join();
    for (const [id, { endtime }] of this._owned) if (endtime && endtime <= this._player.now) this._owned.delete(id);
    for (const [id, row] of this._earned) {
      const isEarned = row['目标类型|s'] && reached(this._player, row['目标类型|s']) >= row['完成次数|d'];
      if (isEarned && !this.has(id)) this.give(id);
    }
    return before !== [...this._owned.keys()].join();
  }
}

/** How far they have come, or their guild. */
function reached(player: Player, goal: string): number {
  const guild = guildsOf(player).of(player);
  if (goal === 'guildLevel') return guild?.level ?? 0;
  if (goal === 'guildMaster') return Number(guild?.member(player.id)?.position === Position.MASTER);
  return player.done(goal);
}

/** What a player has of each kind. */
export const looksOf = ofEach((player) => ({
  title: new OwnedLooks(player, 'mydb_title_tbl'),
  frame: new OwnedLooks(player, 'mydb_touxiangkuang_tbl', '头像框时长|d'),
  bubble: new OwnedLooks(player, 'mydb_qipaokuang_tbl', '头像框时长|d'),
}));

import type { Player, Row } from '#sample';
import { postOf } from '#sample';
import { CountryRet as Ret } from '../CountryOperType';

/** What tasks count. */
export const Deed = { MOVE: 1, ATTACK: 2, BEATEN: 3, TAKEN: 4, DRUM: 5, KEPT: 6, FOUND: 8 } as const;

/** What a player is asked to do in a season, and how far they are. */
export class WarOrders {
  private readonly _tasks = this._player.table('mydb_NationalWartask_tbl');
  /** How often each of `Deed` was done. */
  readonly counts = new Map<number, number>();
  /** Those that were claimed: a bit each. */
  private _log = 0;

  constructor(private readonly _player: Player) {}

  /** What was done and not claimed comes by mail. */
  close(): void {
    const unclaimed = this._tasks.filter((task) => this._isDue(task)).map((row) => row['任务奖励|s']);
    if (unclaimed.length)
      postOf(this._player).send(this._player, {
        title: '三营战军令',
        text: '这几道军令你早就办完了，赏赐一直没人来领，给你送来。',
        items: unclaimed.join('|'),
      });
    this._log = 0;
    this.counts.clear();
    this.tell();
  }

  count(deed: number): void {
    this.counts.set(deed, (this.counts.get(deed) ?? 0) + 1);
    this.tell();
  }

  claim(index: number) {
    const task = this._tasks.find((row) => row['索引|d'] === index);
    if (!task || !this._isDue(task)) return this._player.send('31.171', { type: Ret.EMPTY });
    this._log |= 1 << index;
    this._player.award(task['任务奖励|s']);
    this.tell();
  }

  tell(): void {
    this._player.send('31.164', {
      tasks: Array.from(this.counts, ([itemid, itemcount]) => ({ itemid, itemcount })),
      log: this._log,
    });
  }

  /** Done, and not claimed yet. */
  private _isDue(task: Row<'mydb_NationalWartask_tbl'>): boolean {
    return (this.counts.get(task['任务类型|d']) ?? 0) >= task['目标次数|d'] && !((this._log >> task['索引|d']) & 1);
  }
}

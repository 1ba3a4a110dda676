/*
 * Counts deeds towards daily and weekly tasks for the local server and pays out their rewards. A
 * task's state is not stored but worked out from its count and its claim, both kept by row index,
 * so a new day only has to delete these. Changes made by `count` and `claim` are sent to the
 * player at once.
 */
import type { Player, Row } from '#sample';

type Task = Row<'mydb_huodongzi_tbl'>;

const [DAILY, WEEKLY] = [2, 3];
/** States as the detail of an entry names them, and as changes do. */
const [OPEN, DONE, CLAIMED] = [0, 1, 2];
const changes = [0, 98, 99];

/** The tasks of a player's activities, as the local server counts them: rows that name a deed and how often. */
export class ActivityTasks {
  private readonly _tasks: readonly Task[];
  /** By row. */
  private readonly _counts = new Map<number, number>();
  private readonly _claimed = new Set<number>();

  constructor(private readonly _player: Player) {
    const rows = _player.table('mydb_huodongzi_tbl');
    // Rows without a deed are left out, since `count` finds tasks by it.
    this._tasks = rows.filter((row) => [DAILY, WEEKLY].includes(row['内部区分ID|d']) && row['关键字4描述|s']);
  }

  detailOf(entry: number) {
    return this._of(entry).map((task) => ({
      subid: task['子条目|d'],
      status: this._stateOf(task),
      oavalue: this._counts.get(task['索引|d']) ?? 0,
    }));
  }

  count(deed: string, count: number): void {
    const touched = this._tasks.filter((task) => task['关键字4描述|s'] === deed && this._stateOf(task) === OPEN);
    for (const task of touched) {
      const id = task['索引|d'];
      // Capped at the goal: with a goal of 5, 4 done and 3 more, it stays at 5, which makes the
      // task done. Later deeds then pass it by.
      this._counts.set(id, Math.min(task['关键字1|d'], (this._counts.get(id) ?? 0) + count));
      this._tell(task);
    }
  }

  /** False when there is nothing to claim. */
  claim(entry: number, subid: number): boolean {
    const task = this._of(entry).find((row) => row['子条目|d'] === subid);
    if (!task || this._stateOf(task) !== DONE) return false;
    // Marked before `_tell`, which works out the state anew and so reports it as claimed. A second
    // claim fails at the check above.
    this._claimed.add(task['索引|d']);
    this._player.send('28.43', { infos: this._player.gain(task['奖励物品（战）|s']) });
    this._tell(task);
    return true;
  }

  newDay(isNewWeek: boolean): void {
    for (const task of this._tasks) {
      // Daily tasks start over each time, weekly ones only with a new week. Nothing is sent from
      // here.
      if (task['内部区分ID|d'] === WEEKLY && !isNewWeek) continue;
      this._counts.delete(task['索引|d']);
      this._claimed.delete(task['索引|d']);
    }
  }

  private _of(entry: number): readonly Task[] {
    return this._tasks.filter((task) => task['主条目|d'] === entry);
  }

  private _stateOf(task: Task): number {
    if (this._claimed.has(task['索引|d'])) return CLAIMED;
    return (this._counts.get(task['索引|d']) ?? 0) >= task['关键字1|d'] ? DONE : OPEN;
  }

  private _tell(task: Task): void {
    // The same state has two numbers: a done task is 1 in `detailOf` but 98 here.
    const change = { subid: task['子条目|d'], status: changes[this._stateOf(task)] };
    const nowval = this._counts.get(task['索引|d']) ?? 0;
    this._player.send('28.202', { mainid: task['主条目|d'], tasks: [{ ...change, nowval }] });
  }
}

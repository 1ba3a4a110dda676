import type { Player, Row } from '#sample';
import { weekOf } from '#sample';

/** Kinds of the host's tasks. */
const Task = { SHARE: 0, COUNTED: 1 } as const;
/** When tasks begin anew. */
const Reset = { DAY: 1, WEEK: 2, MONTH: 3 } as const;
export const Club = { DONE: 0, MISSING: 1, NOT_DONE: 2, GOT: 3, SHARED: 4 } as const;

/** Tasks of the host's game club. */
export class ClubTasks {
  /** The one that is counted: when it ends, the next has begun already. */
  private _day = this._player.today;
  private _dayshare = false;
  /** The period in which each task was claimed. */
  private readonly _tasks = new Map<number, number>();
  /** What the host's game club has counted today, by its kinds of data. */
  private readonly _counts = new Map<number, number>();

  constructor(private readonly _player: Player) {}

  tell(): void {
    const rows = this._player
      .table('mydb_youxiquan_tbl')
      .filter((row) => this._isClaimed(row['序号|d'], row['重置类型|d']));
    this._player.send('2.203', { dayshare: this._dayshare, taskids: rows.map((row) => row['序号|d']) });
  }

  /** What is done and not claimed. */
  takeDue(): string {
    const due = this._player
      .table('mydb_youxiquan_tbl')
      .filter((row) => this._isDone(row) && !this._isClaimed(row['序号|d'], row['重置类型|d']));
    return due.map((row) => this._take(row)).join('|');
  }

  claim(taskid: number): number {
    const row = this._player.row('mydb_youxiquan_tbl', taskid);
    if (!row) return Club.MISSING;
    if (this._isClaimed(taskid, row['重置类型|d'])) return Club.GOT;
    if (this._isDone(row) === false) return Club.NOT_DONE;
    this._player.award(this._take(row));
    return Club.DONE;
  }

  startDay(): void {
    this._day = this._player.today;
    this._dayshare = false;
    this._counts.clear();
  }

  count(kind: number, count: number): void {
    this._counts.set(kind, count);
  }

  share(): number {
    const isFirst = !this._dayshare;
    this._dayshare = true;
    return isFirst ? Club.DONE : Club.SHARED;
  }

  private _periodOf(reset: number): number {
    if (reset === Reset.DAY) return this._day;
    if (reset === Reset.WEEK) return weekOf(this._day);
    return reset === Reset.MONTH ? Math.floor(this._day / 30) : 0;
  }

  private _isClaimed(id: number, reset: number): boolean {
    return this._tasks.get(id) === this._periodOf(reset);
  }

  /** Undefined for those of which only the client knows. */
  private _isDone(row: Row<'mydb_youxiquan_tbl'>): boolean | undefined {
    if (row['任务类型|d'] === Task.SHARE) return this._dayshare;
    return row['任务类型|d'] === Task.COUNTED
      ? (this._counts.get(row['apitype|d']) ?? 0) >= row['任务条件|d']
      : undefined;
  }

  private _take(row: Row<'mydb_youxiquan_tbl'>): string {
    this._tasks.set(row['序号|d'], this._periodOf(row['重置类型|d']));
    return row['任务奖励|s'];
  }
}

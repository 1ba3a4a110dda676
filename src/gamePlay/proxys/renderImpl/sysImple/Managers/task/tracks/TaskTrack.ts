import type { Player, Row } from '#sample';

export type Task = Row<'mydb_meirimubiao_tbl'>;

/** Chests of a week begin behind those of a day. */
const WEEKLY_BITS = 4;

/** Tasks of a day or a week, or what is to be done on a day while streaming. */
export class TaskTrack {
  readonly rows: readonly Task[];
  private readonly _chests: readonly Row<'mydb_meirijiangli_tbl'>[];
  private readonly _counts = new Map<string, number>();
  private readonly _claimed = new Set<number>();
  private _points = 0;
  /** Chests: a bit for each. */
  private _opened = 0;

  constructor(
    player: Player,
    private readonly _type: number,
  ) {
    this.rows = player.table('mydb_meirimubiao_tbl').filter((row) => row['任务类型|d'] === _type);
    this._chests = player.table('mydb_meirijiangli_tbl').filter((row) => row['任务类型|d'] === _type);
  }

  get info() {
    return {
      tasktype: this._type,
      point: this._points,
      prize: this._opened,
      log: [...this._claimed],
      infos: Array.from(this._counts, ([actname, nVal]) => ({ actname, nVal })),
    };
  }

  /** All that it gives was taken. */
  get isAllOpen(): boolean {
    return this._chests.every((_, i) => this._opened & this._bitOf(i));
  }

  clear(): void {
    this._counts.clear();
    this._claimed.clear();
    this._points = 0;
    this._opened = 0;
  }

  count(what: string, count: number): void {
    this._counts.set(what, (this._counts.get(what) ?? 0) + count);
  }

  isClaimed(index: number): boolean {
    return this._claimed.has(index);
  }

  /** What a finished task gives, once. */
  claim(row: Task): string {
    const index = row['Index|d'];
    const count = this._counts.get(row['目标类型|s']) ?? 0;
    if (this._claimed.has(index) || count < row['完成次数|d']) return '';
    this._claimed.add(index);
    this._points += row['活跃度|d'];
    return row['奖励|s'];
  }

  /** What the chests give that its points have reached, once. */
  openChests(): string {
    const open = this._chests.filter((row, i) => this._points >= row['活跃值|d'] && !(this._opened & this._bitOf(i)));
    for (const row of open) this._opened |= this._bitOf(this._chests.indexOf(row));
    return open.map((row) => row['奖励道具|s']).join('|');
  }

  private _bitOf(chest: number): number {
    return 1 << (chest + this._type * WEEKLY_BITS);
  }
}

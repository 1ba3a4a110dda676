import type { Keeper } from '../Keeper';

/** Daily and weekly tasks. */
const KINDS = [0, 1];

/** What was reached is paid: tasks, achievements, passes, mails. Nothing of it waits until tomorrow. */
export class Goals {
  constructor(private readonly _keeper: Keeper) {}

  claim(): void {
    const keeper = this._keeper;
    const { role } = keeper;
    for (const row of role.table('mydb_chengjiu_tbl')) keeper.ask('9.44', { nIndex: row['索引|d'] });
    while (keeper.ask('9.3', { taskid: (keeper.heard('9.2') ?? keeper.heard('9.1'))?.taskid }));
    for (const row of role.table('mydb_meirimubiao_tbl')) keeper.ask('9.11', { theindex: row['Index|d'] });
    for (const tasktype of KINDS) keeper.ask('9.13', { tasktype });
    for (const row of role.table('mydb_guildhuoyue_tbl')) keeper.ask('6.123', { index: row['活跃等级|d'] });
    for (const row of role.table('mydb_zaixianjiangli_tbl')) keeper.ask('28.45', { prizeindex: row['序号|d'] });
    this._claimDays();
    this._claimPasses();
    keeper.ask('8.1');
    for (const { dwMailID } of keeper.heard('8.1')?.mails ?? []) keeper.ask('8.5', { dwMailID });
  }

  /** For coming. */
  private _claimDays(): void {
    const { role } = this._keeper;
    for (const day of role.table('mydb_leijidenglu_tbl').keys()) this._keeper.ask('50.36', { day: day + 1 });
    for (const day of role.table('mydb_qiandao_tbl').keys()) this._keeper.ask('50.34', { day: day + 1 });
    for (const stage of role.table('mydb_yongjiulibao_tbl').keys()) this._keeper.ask('50.51', { stage: stage + 1 });
  }

  private _claimPasses(): void {
    const rows = this._keeper.role.table('mydb_ZhanLing_tbl');
    for (const type of new Set(rows.map((row) => row['战令类型|d']))) {
      const order = rows.filter((row) => row['战令类型|d'] === type).map((row) => row['奖励排序|d']);
      this._keeper.ask('13.62', { type, order });
    }
  }
}

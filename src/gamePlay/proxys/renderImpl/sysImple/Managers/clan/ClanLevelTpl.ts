import { record, TplTable } from '#game';

/** A level of guilds. */
export class ClanLevelTpl extends record('mydb_clanlevel_tbl', {
  id: 'Index|d',
  lev: '行会大厅等级|d',
  /** Members. */
  limit: '行会人数上限|d',
  /** Kinds of donations: "2-20|63|60;…" is kind, price, contribution and funds. */
  payGet: '捐献消耗和产出|s',
  /** Funds that lead to this level. */
  money4up: '升级所需行会资金|d',
  money4upHall: '升级议事堂所需行会资金|d', // Idle: the guild rises as a whole.
  money4upTotem: '升级图腾建筑所需行会资金|d', // Idle: the guild rises as a whole.
  descUp: '议事堂升级条件描述|s', // Idle: the guild rises as a whole.
  descUpTotem: '图腾建筑升级条件描述|s', // Idle: the guild rises as a whole.
  /** Most points of activity. */
  taskVal: '活跃上限|d', // Idle: tasks have no limit of their own.
}) {
  static queryByID(level: number): ClanLevelTpl | null {
    return TplTable.getTbl(ClanLevelTpl).getTplInfo(level);
  }
}

import { record } from '#game';

/** A plot, and what clears it. */
export class FarmOpenTpl extends record('mydb_farm_open_tbl', {
  index: '区块编号|d',
  /** The grade that it begins with. */
  id: '初始土地编号|d',
  /** 0 asks for a level of the player, anything else for one of their VIP rank. */
  type: '解锁类型|d',
  con: '解锁条件|d',
  tip: '解锁提示|s',
}) {}

import { record } from '#game';

/** An item that shortens building. */
export class HomeLandTimeCardTpl extends record('mydb_jiayuanjiasu_tbl', {
  id: 'ID|d',
  pop: '道具ID|d',
  /** In seconds. */
  speed: '加速时间|d',
}) {}

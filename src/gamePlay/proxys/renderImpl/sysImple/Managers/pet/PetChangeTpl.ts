import { record } from '#game';

/** Pieces of a pet for those of another one. */
export class PetChangeTpl extends record('mydb_petduihuan_tbl', {
  index: '索引|d',
  id: '兑换目标ID|d',
  count: '目标数量|d',
  cost: '兑换物ID|d',
  costCount: '兑换物数量|d',
}) {}

import { record, VCus } from '#game';

/** Ranks of pets, which their levels ask for. */
export class PetUpQuaTpl extends record('mydb_zhanlingjinjie_tbl', {
  index: '索引|d',
  sign: '战灵标识|d',
  qua: '战灵阶数|d', // Idle: nothing raises pets' ranks so far.
  upQuaNeedLev: '进阶所需等级|d',
  upStarCost: ['进阶消耗|s', VCus.splitAsItems],
}) {}

import { record } from '#game';

/** What another attack or move costs. */
export class CountryWarNumTpl extends record('mydb_NationalWarnum_tbl', {
  index: '索引|d',
  cnt: '购买次数|d',
  cost: '消耗元宝|d',
}) {}

import { record } from '#game';

/** Some of what eggs hold. Prizes and their chances stand in the same order. */
export class GoldEggTpl extends record('mydb_fenbao_tbl', {
  id: '排序|d',
  /** Of the eggs that hold it. */
  type: '类型|d',
  item: '抽奖物品|s',
  rate: '非作弊概率|s',
}) {}

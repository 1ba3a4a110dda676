import { record } from '#game';

/** How guilds are weighed. */
export class ThreeRealmsScoreTpl extends record(
  'mydb_sanjiepingfen_tbl',
  {
    type: '评分类型|d',
    val: '值|d',
    weight: '权重|d',
  },
  { viceKey: 'val' },
) {}

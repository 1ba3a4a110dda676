import { record } from '#src/game/resource/pattern/resource/templates/record';

/** A parameter of a season trait. */
export class ThreeRealmsSeasonParamTpl extends record(
  'mydb_sanjieSeasonparam_tbl',
  {
    id: '序号|d',
    seasonId: '特性ID|d',
    param2: '参数2|s',
  },
  { viceKey: 'seasonId' },
) {}

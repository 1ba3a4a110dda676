import { record, VCus } from '#game';

/** What players get in the war of the three realms. */
export class ThreeRealmsRwdGRTpl extends record(
  'mydb_sanjiejiangliGR_tbl',
  {
    id: '比赛id|d',
    rank: '排名|d',
    rwd: ['奖励|s', VCus.splitAsItems],
  },
  { viceKey: 'rank' },
) {}

import { record, VCus } from '#game';

/** What places in the tournament get. */
export class WargodBattleTpl extends record('mydb_wushentanjiangli_tbl_utf8', {
  id: '主键|d',
  /** The battlefield group. */
  bType: '战场类型|d',
  /** The heaven list is 0, the earth list 1. */
  gType: '分组类型|d',
  rank: '排名|d',
  desc: '奖励描述|s',
  rwd: ['奖励内容|s', VCus.splitAsItems],
}) {}

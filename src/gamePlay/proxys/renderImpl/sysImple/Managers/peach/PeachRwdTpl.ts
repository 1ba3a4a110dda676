import { record, VCus } from '#game';

/** What reaching a tree gives once. */
export class PeachRwdTpl extends record('mydb_pantaoyuanjieduan_tbl', {
  index: '索引ID|d',
  rwd: ['奖励物品|s', VCus.splitAsItems],
  treeIndex: '桃树索引|d',
}) {}

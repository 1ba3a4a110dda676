import { record, VCus } from '#game';

/** A peach of the garden, and who guards it. */
export class PeachTpl extends record('mydb_pantaoyuan_tbl', {
  id: '索引|d',
  treeIndex: '桃树索引|d',
  lev: '等级|d',
  peachIndex: '桃子|d',
  insID: '副本ID|d',
  rwd: ['奖励|s', VCus.splitAsItems],
  /** What a sweep gives. */
  sRwd: ['扫荡奖励|s', VCus.splitAsItems],
}) {}

import { record, VCus } from '#game';

/** A peach of the garden, and who guards it. */
export class PeachTpl extends record('mydb_pantaoyuan_tbl', {
  index: '索引|d',
  treeIndex: '桃树索引|d',
  lev: '等级|d',
  /** Its place on the tree, from 1. */
  order: '桃子|d',
  insId: '副本ID|d',
  rawrwd: '奖励|s',
  /** What a sweep gives. */
  sRwd: ['扫荡奖励|s', VCus.splitAsItems],
}) {}

import { record, VCus } from '#game';

/** What a level of worship gives heroes of a job. */
export class WorshipAttrTpl extends record('mydb_wushengongfengshuxing_tbl', {
  index: '主键|d',
  job: '职业|d',
  lev: '等级|d',
  /** What leads to the next level; 0 is the last one. */
  prog: '升级所需进度|d',
  attr: ['属性|s', VCus.splitAsTypeValue],
}) {}

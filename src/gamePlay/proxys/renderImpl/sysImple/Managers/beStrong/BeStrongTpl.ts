import { record } from '#game';

/** Advice on growing stronger. */
export class BeStrongTpl extends record('mydb_woyaobianqiang_tbl', {
  index: '序号|d',
  /** 1 is an area of a hero, 2 a way to grow, 3 a word of advice. */
  type: '页签|d',
  /** Set for a category: its place among these. */
  masterId: '母类排序|d',
  /** The category that it belongs to. */
  master: '所属母类ID|d',
  sub: '子类排序|d',
  icon: 'icon|s',
  typeName: '条目名称|s',
  typeText: '条目简介|s',
  /** The area whose score it shows. */
  score: '评分|d',
  actionId: '途径|d',
  /** Where the hero panel opens. */
  strId: '问题详情|d',
}) {}

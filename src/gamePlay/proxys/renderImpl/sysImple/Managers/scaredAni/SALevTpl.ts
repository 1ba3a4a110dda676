import { record, VCus } from '#game';

/** A level of a camp's sacred beast. */
export class SALevTpl extends record('mydb_shengshou_tbl', {
  id: '主键|d',
  camp: '阵营|d',
  lev: '等级|d',
  name: '圣兽名称|s',
  pic: '资源图|s',
  /** An item and how many a worship takes; item 0 leaves the choice to the player. */
  reqTool: ['祭拜消耗道具|s', VCus.split2Int('_')],
  /** A currency and how much. */
  reqRes: ['祭拜消耗资源|s', VCus.split2Int('_')],
  /** Worships that lead to the next level. */
  reqTime: '祭拜次数|d',
  unitAttr: ['单次祭拜属性|s', VCus.splitAsTypeValue],
  totalAttr: ['总属性|s', VCus.splitAsTypeValue],
  effId: '特效id|d',
}) {}

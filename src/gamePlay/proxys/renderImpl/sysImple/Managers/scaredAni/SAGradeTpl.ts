import { record, VCus } from '#game';

/** A grade of a camp's sacred beast; 0 is before the first. */
export class SAGradeTpl extends record('mydb_shengshoushengjie_tbl', {
  id: '主键|d',
  camp: '阵营|d',
  grade: '阶数|d',
  reqLev: '升阶等级要求|d',
  reqTool: ['升阶消耗道具|s', VCus.split2Int('_')],
  /** Camp, star and count. */
  reqCard: ['消耗卡牌|s', VCus.split2Int('_')],
  /** By ten-thousandths. */
  perAttr: ['属性提升|s', VCus.splitAsTypeValue],
  fixAttr: ['固定属性|s', VCus.splitAsTypeValue],
}) {}

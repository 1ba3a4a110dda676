import { record, VCus } from '#game';

/** Levels of pets. Nothing raises them so far. */
export class PetUpLevelTpl extends record('mydb_zhanlingshengji_tbl', {
  index: '索引|d',
  sign: '战灵标识|d',
  lev: '战灵等级|d',
  upLevNeedQua: '升级所需阶数|d',
  upStarCost: ['升级消耗|s', VCus.splitAsItems],
  attr: ['升级属性|s', VCus.splitAsTypeValue],
}) {}

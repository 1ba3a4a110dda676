import { record, VCus } from '#game';

/** A level of a divine weapon. */
export class WeaponStoreUplvlTpl extends record('mydb_shenbinshengji_tbl', {
  index: '索引|d',
  id: '神兵ID|d',
  lvl: '神兵等级|d',
  star: '升级所需星级|d',
  attrArr: ['属性|s', VCus.splitAsPairTypeValue()],
  upCost: ['升级消耗资源|s', VCus.split('_')],
}) {}

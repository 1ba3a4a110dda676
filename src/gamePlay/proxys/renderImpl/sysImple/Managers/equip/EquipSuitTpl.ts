import { record, TplTable, VCus } from '#game';

/** What pieces of one suit give together, from so many on. */
export class EquipSuitTpl extends record('mydb_item_equiptz_tbl', {
  id: '索引ID|d',
  suitID: '套装ID|d',
  name: '套装名称|s',
  desc: '套装描述|s',
  suitLev: '套装等级|d',
  process: '套装收集进度|d',
  equipLev: '装备等级|d', // Idle: the suit names its pieces.
  attrs: ['套装属性|s', VCus.splitAsTypeValue],
}) {
  /** Fewest pieces first. */
  static of(suitID: number): readonly EquipSuitTpl[] {
    return TplTable.getTbl(EquipSuitTpl).getTplInfo(0, { suitID }).list;
  }

  /** All that `count` pieces reach. */
  static reachedBy(suitID: number, count: number): EquipSuitTpl[] {
    return EquipSuitTpl.of(suitID).filter(({ process }) => process <= count);
  }
}

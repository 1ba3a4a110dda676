import { record, TplTable, VCus } from '#game';

/** A star of a divine weapon, or its awakening at that star. */
export class WeaponStoreUpstarTpl extends record('mydb_shenbinshengxing_tbl', {
  index: '索引|d',
  id: '神兵ID|d',
  star: '星级|d',
  /** Heroes that it uses up: camp, star and count. */
  cost: ['升星材料|s', VCus.split2Int('_')],
  /** Item and count. */
  pieces: ['升星碎片|s', VCus.split2Int('_')],
  /** For every hero. */
  cardAttrArr: ['英雄属性|s', VCus.split2Int('_')],
  /** For pets. */
  warSpiAttrArr: ['战灵属性|s', VCus.splitAsPairTypeValue()],
  taskType: '任务类型|d',
  /** Each so many bring `oneTaskAttr` once more. */
  taskParm: '任务参数|d',
  /** 0: there is no task. */
  taskParmMax: '任务上限|d',
  oneTaskAttr: ['单次任务英雄属性|s', VCus.split2Int('_')],
  specialType: '特殊类型|d',
  specialValue: '特殊类型数值|d',
  isAwake: '是否觉醒|d',
}) {
  static find(id: number, star: number, isAwake: number): WeaponStoreUpstarTpl | null {
    return TplTable.getTbl(WeaponStoreUpstarTpl).getFirstTplInfo({ id, star, isAwake });
  }
}

import { record, VCus } from '#game';

/** A grade of land. */
export class FarmTpl extends record('mydb_farm_land_tbl', {
  index: '土地编号|d',
  preType: ['特权附加类型|s', VCus.split('|')], // Idle: cards of the farm say what they add.
  /** To reach it from the grade before. */
  rawcost: ['升级消耗|s', VCus.cusCompAttr('cost')],
  /** The seeds that can be sown on it. */
  type: ['显示种植类型|s', VCus.split2Int('|')],
  icon: ['土地资源图片|s', VCus.addPngExt],
  name: '土地名称|s',
  /** Percent of the first grade's harvest. */
  rate: '收益显示|d',
  /** Its shortest rest, in seconds. */
  rawcd: '显示cd|d',
}) {
  get cd(): number {
    return this.rawcd * 1000;
  }
}

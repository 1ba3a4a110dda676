import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A level of a war drum. */
export class WarDrumTpl extends record('mydb_zhangu_tbl', {
  index: '索引|d',
  type: '类型|d',
  icon: ['图标|s', VCus.largePicture],
  level: '等级|d',
  /** Of the step to the next level. */
  costItem: ['升级消耗道具|s', VCus.splitAsItems],
  attr: ['属性|s', VCus.splitAsTypeValue],
  /** Its art, and the level of that. */
  skill: ['技能|s', VCus.split2Int('_')],
  skillEffect: '特殊效果|s',
  skillDec: '技能描述|s',
  /** What a reset gives back. */
  resetItem: ['重置返还道具|s', VCus.splitAsItems],
}) {
  static find(type: number, level: number): WarDrumTpl | null {
    return TplTable.getTbl(WarDrumTpl).getFirstTplInfo({ type, level });
  }
}

import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';
import { VCus } from '../../../../../../game/resource/pattern/resource/templates/VCus';

/** A level of a war drum. */
export class WarDrumTpl extends record('mydb_zhangu_tbl', {
  index: '索引|d',
  type: '类型|d',
  level: '等级|d',
  /** What a reset gives back. */
  resetItem: ['重置返还道具|s', VCus.splitAsItems],
}) {
  static find(type: number, level: number): WarDrumTpl | null {
    return TplTable.getTbl(WarDrumTpl).getFirstTplInfo({ type, level });
  }
}

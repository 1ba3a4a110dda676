import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A line-up type. */
export class FormationTpl extends record('mydb_zhenxing_tbl', {
  id: '阵型枚举|d',
  upZero: '允许空阵容|d',
  downZero: '允许下阵为空|d', // Idle: the server refuses empty line-ups where it must.
  formationName: '阵型名称|s',
  /** Where its battles take place. */
  mapRes: '地图资源|d',
}) {
  static getForMationById(id: number): FormationTpl | null {
    return TplTable.getTbl(FormationTpl).getTplInfo(id);
  }

  /** Whether it may be saved without any hero. */
  static getEmptyById(id: number): boolean {
    return !!FormationTpl.getForMationById(id)?.upZero;
  }
}

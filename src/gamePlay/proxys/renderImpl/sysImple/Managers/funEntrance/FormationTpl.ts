import { record } from '#game';

/** A line-up type. */
export class FormationTpl extends record('mydb_zhenxing_tbl', {
  id: '阵型枚举|d',
  upZero: '允许空阵容|d',
  downZero: '允许下阵为空|d',
  formationName: '阵型名称|s',
}) {}

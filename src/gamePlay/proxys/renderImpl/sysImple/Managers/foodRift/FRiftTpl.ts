import { record, VCus } from '#game';

/** A floor of the god realm. */
export class FRiftTpl extends record('mydb_shenjie_tbl', {
  id: '层数|d',
  /** Who guards its four courts. */
  subInfo: ['精英配置|s', VCus.split2Int('|')],
  bossID: 'boss配置|d',
  /** Faces of the guards, then of the boss. */
  borderRes: '边框显示|s',
}) {}

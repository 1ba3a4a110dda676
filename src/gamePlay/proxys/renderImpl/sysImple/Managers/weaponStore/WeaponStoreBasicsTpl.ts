import { record, TplTable, VCus } from '#game';

/** A divine weapon. */
export class WeaponStoreBasicsTpl extends record('mydb_shenbingjichu_tbl_utf8', {
  id: '神兵id|d',
  name: '神兵名称|s',
  icon: '图标icon|s',
  /** The pieces that make it: item and count. */
  activeItem: ['神兵激活|s', VCus.split2Int('_')],
  /** From 0 to 4. */
  quality: '品质|d',
  excluDesc: ['专属描述|s', VCus.split('|')],
  /** Without one it can't be awakened. */
  awakeDesc: '觉醒描述|s',
  pieceId: '指定碎片id|d',
  /** What a piece too many turns into. */
  resolveItem: ['碎片分解道具|s', VCus.splitAsItems],
  desc: '神兵说明|s',
}) {
  static queryByID(id: number): WeaponStoreBasicsTpl | null {
    return TplTable.getTbl(WeaponStoreBasicsTpl).getTplInfo(id);
  }

  static get all(): readonly WeaponStoreBasicsTpl[] {
    return TplTable.getTbl(WeaponStoreBasicsTpl).getFlattenList();
  }
}

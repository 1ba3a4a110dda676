import { record, TplTable, VCus } from '#game';

/** A box of a pet's star map. */
export class PetGeZiTpl extends record(
  'mydb_petgezi_tbl',
  {
    petSign: '战灵标识|d',
    /** Within that map, from 1 on. */
    id: '格子ID|d',
    /** See `PetMapCondEnum`. */
    unlockCond: ['解锁条件|s', VCus.splitAsInts()],
    cost: ['解锁消耗|s', VCus.splitAsItems],
    /** Qualities of constellations that fit. */
    wearType: ['穿戴星宿类型|s', VCus.split2Int('|')],
    unlockAttr: ['解锁属性|s', VCus.splitAsTypeValue],
    /** On the pet's figure in the sky. */
    seat: ['星位|s', VCus.split2Int('_')],
  },
  { viceKey: 'id' },
) {
  static getlistByPetId(petSign: number): readonly PetGeZiTpl[] {
    return TplTable.getTbl(PetGeZiTpl).getTplInfo(0, { petSign }).list;
  }
  static getFirstByIdPetId(id: number, petSign: number): PetGeZiTpl | null {
    return TplTable.getTbl(PetGeZiTpl).getFirstTplInfo({ id, petSign });
  }
}

import { record, TplTable, VCus } from '#game';

/** A level of star maps, the same for all pets. */
export class PetStarMapTpl extends record('mydb_petshengji_tbl', {
  lv: '等级|d',
  /** From the level before. */
  upCost: ['升级消耗|s', VCus.splitAsItems],
  /** All that the map gives at this level. */
  attr: ['等级属性|s', VCus.splitAsTypeValue],
  /** The star that the pet needs. */
  upCond: '升级星级条件|s',
}) {
  static getFirstByLvPetId(lv: number): PetStarMapTpl | null {
    return TplTable.getTbl(PetStarMapTpl).getFirstTplInfo({ lv });
  }
  static getDataByPetSign(): readonly PetStarMapTpl[] {
    return TplTable.getTbl(PetStarMapTpl).getFlattenList();
  }
}

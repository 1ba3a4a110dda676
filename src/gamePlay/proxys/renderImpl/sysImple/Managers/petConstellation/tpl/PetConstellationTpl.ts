import { record, TplTable, VCus } from '#game';

/** A constellation at one of its stars; 0 is before it is lit. */
export class PetConstellationTpl extends record(
  'mydb_pettianfu_tbl',
  {
    sign: '星宿标识id|d',
    name: '星宿名称|s',
    icon: '星宿icon|s',
    quality: '品质|d',
    lv: '等级|d',
    /** From the star before. */
    uplvCost: ['升级消耗|s', VCus.splitAsItems],
    skill: ['技能|s', VCus.splitAsTypeValue],
    /** Pets that can wear it at once. */
    wearMax: '穿戴人数|d',
    /** The item that lights it. */
    correlaProp: '关联道具ID|d',
    isRandomAttr: '是否获取随机属性ID|d',
    /** Attribute, least and most. */
    randomAttr: ['随机属性库|s', VCus.splitAsInts()],
    isCanRefine: '是否可洗练|d',
    refineCost: ['洗练消耗|s', VCus.splitAsItems],
    /** More of its pet's strength counts, in ten-thousandths. */
    addCp: '战力加成|d',
  },
  { viceKey: 'lv' },
) {
  static getlistByLvSign(lv: number, sign: number): PetConstellationTpl | null {
    return TplTable.getTbl(PetConstellationTpl).getFirstTplInfo({ lv, sign });
  }
  static getlistBySign(sign: number): readonly PetConstellationTpl[] {
    return TplTable.getTbl(PetConstellationTpl).getTplInfo(0, { sign }).list;
  }
  static all(): readonly PetConstellationTpl[] {
    return TplTable.getTbl(PetConstellationTpl).getFlattenList();
  }
}

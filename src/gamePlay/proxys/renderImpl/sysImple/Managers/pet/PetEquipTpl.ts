import { record, VCus } from '#game';

/** What pets could wear. */
export class PetEquipTpl extends record('mydb_petequip_tbl', {
  index: '索引|d',
  sign: '战灵标识|d',
  equipPos: '装备部位|d',
  equipName: '装备名称|s', // Idle: pets wear nothing so far.
  lev: '装备等级|d',
  upLevCost: ['升级消耗|s', VCus.splitAsItems],
  upAttr: ['升级属性|s', VCus.splitAsTypeValue],
  equipSkill: ['装备技能|s', VCus.splitAsTypeValue], // Idle: pets wear nothing so far.
  desc: '装备说明|s',
}) {}

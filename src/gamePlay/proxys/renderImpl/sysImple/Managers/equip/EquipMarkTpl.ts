import { record, VCus } from '#game';

/** A level of an entry that gear can carry. */
export class EquipMarkTpl extends record('mydb_item_equipgm_tbl', {
  id: '词条编号|d',
  lev: '词条等级|d',
  quality: '词条品质|d',
  condition: '激活点数|d',
  name: '词条名称|s',
  attrs: ['词条属性|s', VCus.splitAsObjects()],
  desc: '词条描述|s',
  nextDesc: '下级条件描述|s',
}) {}

import { record, TplTable, VCus } from '#game';

export const ItemType = { KNIVES: 1, KIND: 2, BENEFIT: 3, DOOR: 4 } as const;

/** Something that lies on the field. */
export class MGknifeItemTpl extends record('mydb_MGknifeItem', {
  id: 'itemID|d',
  name: '名字|s',
  icon: 'icon|s',
  eff: '特效|s',
  type: '类型|d',
  /** How many knives, which kind, a benefit with its amount, or a pass. */
  typeParam: ['类型参数|s', VCus.split2Int('_')],
  interactionNum: '交互次数|d',
  isNpcIntera: '可被NPC交互|d',
  quality: '物件品质|d',
  interactEff: '交互特效|s',
  interactSound: '交互音效|s',
}) {
  static getTplById(id: number): MGknifeItemTpl | null {
    return TplTable.getTbl(MGknifeItemTpl).getTplInfo(id);
  }
}

import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What an item is as gear. */
export class EquipTpl extends record('mydb_item_equip_tbl', {
  id: 'id|d',
  /** Where a hero wears it: 0 to 3 gear, 4 exotic treasure, 5 fairy artifact, 6 to 9 divine gear. */
  index: 'index|d',
  type: 'type|d',
  grade: 'grade|d',
  star: 'star|d',
  reqClass: 'reqClass|d',
  suitID: 'suitID|d',
  attrs: ['attrs|s', VCus.splitAsTypeValue],
  cp: 'cp|d',
  inlayGem: 'inlayGem|d',
  /** What it was before it was awakened; 0 when it never was. */
  awakeBeboreEquip: 'awakeBeboreEquip|d',
  awakeBackArr: ['awakeBackArr|s', VCus.splitAsItems],
  backCostArr: ['backCostArr|s', VCus.splitAsItems],
  /** What it becomes of several such pieces: the item, how many pieces, and the price. */
  com: ['com|s', VCus.split2Int('_')],
  /** Of 10000, how likely it comes with a mark, or with entries: by the number of its pieces that have such. */
  markOppo: ['markOppo|s', VCus.split2Int('|')],
  /** What a mark can give. */
  markAttr: ['markAttr|s', VCus.splitAsObjects(['type', 'minValue', 'maxValue'])],
  markCost: ['markCost|s', VCus.splitAsItems],
  markRedo: ['markRedo|s', VCus.splitAsItems],
  entryCostArr: ['entryCostArr|s', VCus.splitAsItems],
  reEchoCostArr: ['reEchoCostArr|s', VCus.splitAsItems],
}) {
  static queryByID(id: number): EquipTpl | null {
    return TplTable.getTbl(EquipTpl).getTplInfo(id);
  }
}

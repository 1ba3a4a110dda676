import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

export class ItemTpl extends record('mydb_item_base_tbl_utf8', {
  id: 'id|d',
  nameRaw: 'nameRaw|s',
  type: 'type|d',
  subType: 'subType|d',
  typeName: 'typeName|s',
  quality: 'quality|d',
  /** Name of the picture. */
  icon: 'icon|s',
  /** Of a hero's item: the hero. */
  pic: 'pic|s',
  desc: 'desc|s',
  descLight: 'descLight|s',
  /** What the button that uses it says; empty when nothing does. */
  useStr: 'useStr|s',
  canBatch: 'canBatch|d',
  maxCnt4Batch: 'maxCnt4Batch|d',
  overlapCount: 'overlapCount|d',
  canSold: 'canSold|d',
  /** currency_amount */
  sellPrice: 'sellPrice|s',
  buyPrice: 'buyPrice|d',
  reqLev: 'reqLev|d',
  order: 'order|d',
  cardCamp: 'cardCamp|d',
  isPatch: 'isPatch|d',
  tipGot: 'tipGot|d',
  redDot2Use: 'redDot2Use|d',
  /** Rows of the ways to obtain, joined by "_". */
  getWay: 'getWay|s',
  gameActionId: 'gameActionId|d',
  effID: 'effID|d',
  fateID: 'fateID|d',
  runeID: 'runeID|d',
  gemID: 'gemID|d',
  graphID: 'graphID|d',
  fashion: 'fashion|d',
  vault: 'vault|d',
  /** Can't be given away. */
  isBornBound: 'isBornBound|d',
  canMelt: 'canMelt|d',
  isSpirit: 'isSpirit|d',
  isFashionPatch: 'isFashionPatch|d',
  /** Of an event: it loses its worth afterwards. */
  limited: 'limited|d',
}) {
  static queryByID(id: number): ItemTpl | null {
    return TplTable.getTbl(ItemTpl).getTplInfo(id);
  }

  get name(): string {
    return this.nameRaw;
  }

  get productDesc(): string {
    return this.desc;
  }

  get cardID(): number {
    return Number.parseInt(this.pic, 10) || 0;
  }
}

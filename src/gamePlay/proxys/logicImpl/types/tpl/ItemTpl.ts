import { record } from '../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../game/resource/pattern/resource/templates/TplTable';

export class ItemTpl extends record('mydb_item_base_tbl_utf8', {
  id: 'id|d',
  name: 'nameRaw|s',
  type: 'type|d',
  subType: 'subType|d',
  quality: 'quality|d',
  /** Name of the picture. */
  icon: 'icon|s',
  order: 'order|d',
  sellPrice: 'sellPrice|s',
  useStr: 'useStr|s',
  maxCnt4Batch: 'maxCnt4Batch|d',
  tipGot: 'tipGot|d',
}) {
  static queryByID(id: number): ItemTpl | null {
    return TplTable.getTbl(ItemTpl).getTplInfo(id);
  }
}

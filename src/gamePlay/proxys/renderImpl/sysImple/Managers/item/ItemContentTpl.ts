import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';
import { VCus } from '../../../../../../game/resource/pattern/resource/templates/VCus';
import type { ItemRecord } from '../../../../logicImpl/ItemRecord';
import { MyLogicData } from '../../../../logicImpl/MyLogicData';

/** What always comes out of an item that is opened. */
export class ItemContentTpl extends record('mydb_daojuneirong_tbl', {
  id: '道具ID|d',
  gives: ['获得道具|s', VCus.splitAsInts()],
}) {
  /** What lies in the bag and holds the item. */
  static holdersOf(itemId: number): ItemRecord[] {
    const contents = TplTable.getTbl(ItemContentTpl);
    return Object.values(MyLogicData.data.bag.items).filter(({ dwBaseId }) =>
      contents.getTplInfo(dwBaseId)?.gives.some(([id]) => id === itemId),
    );
  }
}

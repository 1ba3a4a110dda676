import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { CoinTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/CoinTpl';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';

/** What always comes out of an item that is opened. */
export class ItemContentTpl extends record('mydb_daojuneirong_tbl', {
  id: '道具ID|d',
  gives: ['获得道具|s', VCus.splitAsInts()],
}) {
  /** Places of the bag that suffice for what comes out of so many. Nobody knows when chance decides. */
  static placesFor(itemId: number, count: number): number {
    const { gives = [] } = TplTable.getTbl(ItemContentTpl).getTplInfo(itemId) ?? {};
    if (!gives.length) return Number.POSITIVE_INFINITY;
    const places = gives.map(([id, each]) => {
      const { isPatch, overlapCount } = ItemTpl.queryByID(id) ?? {};
      return isPatch || CoinTpl.queryByItem(id) ? 0 : Math.ceil((each * count) / (overlapCount || 1));
    });
    return places.reduce((sum, more) => sum + more, 0);
  }

  /** What lies in the bag and holds the item: one pile of each kind. */
  static holdersOf(itemId: number): ItemRecord[] {
    const contents = TplTable.getTbl(ItemContentTpl);
    const holders = Object.values(MyLogicData.data.bag.items).filter(({ dwBaseId }) =>
      contents.getTplInfo(dwBaseId)?.gives.some(([id]) => id === itemId),
    );
    return [...new Map(holders.map((item) => [item.dwBaseId, item])).values()];
  }
}

import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { CoinTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/CoinTpl';

/** What always comes out of an item that is opened. */
export class ItemContentTpl extends record('mydb_daojuneirong_tbl', {
  id: '道具ID|d',
  gives: ['获得道具|s', VCus.splitAsInts()],
}) {
  /** Whether nothing but currencies comes out: these need no room. */
  static holdsOnlyCoins(itemId: number): boolean {
    const { gives = [] } = TplTable.getTbl(ItemContentTpl).getTplInfo(itemId) ?? {};
    return gives.length > 0 && gives.every(([id]) => CoinTpl.queryByItem(id));
  }

  /** What lies in the bag and holds the item. */
  static holdersOf(itemId: number): ItemRecord[] {
    const contents = TplTable.getTbl(ItemContentTpl);
    return Object.values(MyLogicData.data.bag.items).filter(({ dwBaseId }) =>
      contents.getTplInfo(dwBaseId)?.gives.some(([id]) => id === itemId),
    );
  }
}

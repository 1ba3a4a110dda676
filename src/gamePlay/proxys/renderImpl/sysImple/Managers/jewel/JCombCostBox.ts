import type { ItemEntry } from '#game';
import { IconGridNameCellL, QueryTools, StrTools } from '#game';

const ENOUGH = '#147558';
const LACKS = '#C42424';

/** What a treasure is made of, and how much there is. */
export class JCombCostBox extends IconGridNameCellL {
  override set dataSource(item: ItemEntry) {
    if (!item) return;
    super.dataSource = { dwBaseId: item.dwBaseId, dwCount: 1 };
    const { have } = QueryTools.getQuantityOfItems(item.dwBaseId);
    const label = this.nodes.cost;
    label.text = [have, item.dwCount].map((count) => StrTools.getCurrencyStr(count)).join('/');
    label.color = have < item.dwCount ? LACKS : ENOUGH;
  }
}

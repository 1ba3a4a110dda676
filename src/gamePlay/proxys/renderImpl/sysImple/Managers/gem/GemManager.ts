import type { ItemRecord, OperResult } from '#game';
import { GemAttrTpl, ItemGetPanel, ItemTool, ManagerBase } from '#game';
import type { Int64 } from '#netData';
import type { GemEntry } from './GemEntry';
import { gemBag, oneByOne } from './GemEntry';

const OPERATED = '3.89';
const COMPOSED = '3.173';

/** The gems of the bag, and all that is asked of the server about gems. */
export class GemManager extends ManagerBase {
  protected override initManager(): void {
    this.follow({ '2.6': this._told });
  }

  /** Piles; without `overlay` each gem by itself. */
  getGemBag(overlay = true): readonly GemEntry[] {
    return overlay ? gemBag() : oneByOne(gemBag());
  }

  /** Into gear. A gem that sits there goes back into the bag. */
  sendREQ_INLAY(stoneId: number, itemOnlyId: Int64, cardonlyid: number): void {
    this.sendRpcNotice('3.90', { stoneId, itemOnlyId, cardonlyid });
  }

  sendREQ_OUTLAY(itemOnlyId: Int64, cardonlyid: number): void {
    this.sendRpcNotice('3.91', { itemOnlyId, cardonlyid });
  }

  /** `kind` is what recast gems become. */
  operate(opertype: number, gems: readonly Int64[], kind = 0): void {
    this.sendRpcNotice(OPERATED, { opertype, gems: [...gems], kind });
  }

  /** Gives a gem of any list its row. */
  refreshGem(item: ItemRecord & { readonly itemid?: number }): void {
    const id = item.baseInfo?.gemID || item.itemid || item.dwBaseId;
    Object.assign(item, { tpl: GemAttrTpl.queryByID(id), isGem: true });
  }

  private _told({ dwRet, items, szCmdID }: OperResult): void {
    const isNews = szCmdID === COMPOSED || szCmdID === OPERATED;
    if (isNews && !dwRet && items.length) ItemGetPanel.showPanel(ItemTool.srv2Client(items));
  }
}

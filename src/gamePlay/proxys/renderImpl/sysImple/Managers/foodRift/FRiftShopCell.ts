/*
 * Asks for confirmation before buying goods and sends the purchase only when the player agrees.
 */
import type { MythGoods } from '#game';
import { HTMLColor, MessageBox, QualityType, StrTools, SysRef, WareCell } from '#game';

const BUY = 2391; // 确定购买&2&？
const ADVENTURE_BUYS = 1;

/** Something that a merchant of the god realm sells. */
export class FRiftShopCell extends WareCell<MythGoods> {
  protected override ask({ insData, item, tpl }: MythGoods): void {
    const colour = QualityType.getColor(item.baseInfo?.quality ?? 0);
    // The item's name is the third value, after the two colours.
    const words = StrTools.getLocalText(BUY, [HTMLColor.NORMAL_COFFEE, colour, item.baseInfo?.name ?? '']);
    const buy = (): void => {
      const { fRiftManager: realm } = SysRef;
      const { adventure, i64Id } = insData;
      // Goods with adventure set are bought by "28.84", which takes the id as a number; the others
      // go by "4.39" with their type.
      if (adventure) realm.sendRpcNotice('28.84', { opttype: ADVENTURE_BUYS, param1: Number(i64Id) });
      else realm.sendRpcNotice('4.39', { nType: tpl.type, i64Id });
    };
    MessageBox.showMsg(StrTools.formatHTML(words), buy);
  }
}

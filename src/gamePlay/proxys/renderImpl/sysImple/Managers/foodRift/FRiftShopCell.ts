import type { MythGoods } from '#game';
import { HTMLColor, MessageBox, QualityType, StrTools, SysRef, WareCell } from '#game';

const BUY = 2391;

/** Something that a merchant of the god realm sells. */
export class FRiftShopCell extends WareCell<MythGoods> {
  protected override ask({ insData, item, tpl }: MythGoods): void {
    const colour = QualityType.getColor(item.baseInfo?.quality ?? 0);
    const words = StrTools.getLocalText(BUY, [HTMLColor.NORMAL_COFFEE, colour, item.baseInfo?.name ?? '']);
    const buy = (): void => SysRef.fRiftManager.sendRpcNotice('4.39', { nType: tpl.type, i64Id: insData.i64Id });
    MessageBox.showMsg(StrTools.formatHTML(words), buy);
  }
}

import type { MythGoods } from '#game';
import { SysRef, WareCell } from '#game';

/** One of the things that the peddler has with him. */
export class MythShopCell extends WareCell<MythGoods> {
  protected override ask(goods: MythGoods): void {
    SysRef.goodTips.open(goods);
  }
}

import { SysRef, WareCell } from '#game';
import type { MythGoods } from './MythGoods';

/** One of the things that the peddler has with him. */
export class MythShopCell extends WareCell<MythGoods> {
  protected override ask(goods: MythGoods): void {
    SysRef.goodTips.open(goods);
  }
}

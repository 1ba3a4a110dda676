import { WareCell } from '#game';
import type { JingXuanGoods } from './JingXuanGoods';
import { JingXuanShopTip } from './JingXuanShopTip';

/** Goods of the daily selection. */
export class JingXuanShopCell extends WareCell<JingXuanGoods> {
  protected override ask(goods: JingXuanGoods): void {
    JingXuanShopTip.getMe().open(goods);
  }
}

import { WareCell } from '#game';
import type { AfkWare } from './afkWares';
import { ShopTip } from './ShopTip';

/** Something on the shelf of an exchange. */
export class AfkItemCell extends WareCell<AfkWare> {
  protected override ask(ware: AfkWare): void {
    ShopTip.getMe().open(ware);
  }
}

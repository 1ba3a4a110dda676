import { BuyTip } from '#game';
import type { AfkWare } from './afkWares';

/** Exchanges idle rewards. */
export class ShopTip extends BuyTip<AfkWare> {
  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.29': this.closeMe });
  }

  protected override buy({ tpl }: AfkWare, num: number): void {
    this.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID, num });
  }
}

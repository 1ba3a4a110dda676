import { BuyTry, SysRef } from '#game';
import { KRAsk } from './krRules';

/** Buys one more match of the day. */
export class KingsRoadTipBuyManager extends BuyTry {
  showPnael(price: number): void {
    this.ask(price, false);
  }

  protected override buy(): void {
    SysRef.krManager.sendOper(KRAsk.BUY);
    this.closeMe();
  }
}

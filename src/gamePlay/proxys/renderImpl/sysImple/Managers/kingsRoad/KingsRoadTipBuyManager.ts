import { BuyTry, SysRef } from '#game';
import { emUItype } from './krRules';

/** Buys one more match of the day. */
export class KingsRoadTipBuyManager extends BuyTry {
  showPnael(price: number): void {
    this.ask(price, false);
  }

  protected override buy(): void {
    SysRef.krManager.sendOper(emUItype.UI_BUY);
    this.closeMe();
  }
}

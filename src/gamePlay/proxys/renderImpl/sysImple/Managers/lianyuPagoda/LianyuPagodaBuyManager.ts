import { BuyTry } from '#game';
import { PagodaAsk } from './PagodaAsk';

/** Buys one more sweep of the purgatory tower. */
export class LianyuPagodaBuyManager extends BuyTry {
  showPnael(price: number): void {
    this.ask(price, true);
  }

  protected override buy(): void {
    this.sendRpcNotice('28.165', { optype: PagodaAsk.BUY });
    this.closeMe();
  }
}

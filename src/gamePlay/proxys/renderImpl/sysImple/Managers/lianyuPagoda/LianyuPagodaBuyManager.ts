import { BuyTry } from '#game';
import { OperateType } from './PagodaAsk';

/** Buys one more sweep of the purgatory tower. */
export class LianyuPagodaBuyManager extends BuyTry {
  showPnael(price: number): void {
    this.ask(price, true);
  }

  protected override buy(): void {
    this.sendRpcNotice('28.165', { optype: OperateType.OP_BUY });
    this.closeMe();
  }
}

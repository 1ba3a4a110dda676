import { BuyTip, SysRef } from '#game';
import type { MoreActWare } from './MoreActCell';

/** Asks how often the player wants to exchange. */
export class MoreActGoodTip extends BuyTip<MoreActWare> {
  protected override buy({ tpl }: MoreActWare, ntimes: number): void {
    SysRef.sendRpcNotice('28.99', { nindex: tpl.id, ntimes });
  }
}

import { BuyTip } from '../ware/BuyTip';
import type { EventWare } from './EventWare';

/** Buys from the shelf of an event. */
export class EventWareTip extends BuyTip<EventWare> {
  protected override buy({ tpl }: EventWare, num: number): void {
    this.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID, num });
  }
}

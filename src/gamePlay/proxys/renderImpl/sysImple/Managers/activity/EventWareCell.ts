import { WareCell } from '../ware/WareCell';
import type { EventWare } from './EventWare';
import { EventWareTip } from './EventWareTip';

/** Something on the shelf of an event. */
export class EventWareCell extends WareCell<EventWare> {
  protected override ask(ware: EventWare): void {
    EventWareTip.getMe().open(ware);
  }
}

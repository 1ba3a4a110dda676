/*
 * Shows a seat by its data: the icon of what is worn, a plus if it is open and empty, or a lock
 * with the text of `closed`. The chosen mark is set apart from the data, so assigning another seat
 * leaves it as it was.
 */
import { Box } from '#engine';
import type { Seat } from './Wearable';

/** A place beside the hero: what is worn there, or what opens it. */
export class WornSeat extends Box<Seat> {
  override get dataSource(): Seat | null {
    return super.dataSource;
  }
  override set dataSource(seat: Seat | null) {
    super.dataSource = seat;
    if (!seat) return;
    const { closed = '', dot = false, worn } = seat;
    const icon = this.nodes.ctn;
    icon.visible = worn !== null;
    icon.canOperate = false;
    if (worn) icon.dataSource = worn.item;
    this.nodes.plus.visible = !worn && !closed;
    this.nodes.lock.visible = closed !== '';
    this.nodes.closed.text = closed;
    this.nodes.dot.visible = dot;
  }

  set selected(on: boolean) {
    this.nodes.chosen.visible = on;
  }
}

import { Box, Label } from '#engine';
import { IconGrid } from '../../grid/IconGrid';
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
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.visible = worn !== null;
    icon.canOperate = false;
    if (worn) icon.dataSource = worn.item;
    this.getChildByName('plus')!.visible = !worn && !closed;
    this.getChildByName('lock')!.visible = closed !== '';
    this.getChildByName('closed', Label)!.text = closed;
    this.getChildByName('dot')!.visible = dot;
  }

  set selected(on: boolean) {
    this.getChildByName('chosen')!.visible = on;
  }
}

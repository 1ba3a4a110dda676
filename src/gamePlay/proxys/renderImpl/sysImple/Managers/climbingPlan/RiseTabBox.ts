import { Box } from '#engine';
import type { RiseDay } from './climb';

/** A day. */
export class RiseTabBox extends Box<RiseDay> {
  override set dataSource(day: RiseDay) {
    super.dataSource = day;
    if (!day) return;
    this.nodes.day.text = day.tpl.name;
    this.nodes.imgTip.visible = day.open && day.tip;
    this.gray = !day.open;
  }
}

import { Box } from '#engine';
import type { RiseDay } from './climb';

/** A day: "第一日" shows as "一". */
export class RiseTabBox extends Box<RiseDay> {
  override set dataSource(day: RiseDay) {
    super.dataSource = day;
    if (!day) return;
    this.nodes.day.text = day.tpl.name[1] ?? '';
    this.nodes.imgTip.visible = day.open && day.tip;
    this.gray = !day.open;
  }
}

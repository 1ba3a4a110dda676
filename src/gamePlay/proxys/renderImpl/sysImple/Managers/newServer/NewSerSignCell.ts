import { Box } from '#engine';
import { ItemTool } from '#game';
import type { SignDay } from './NewSerSign';

/** A day with its gifts: light once it has come, grey once they are taken. */
export class NewSerSignCell extends Box<SignDay> {
  override set dataSource(day: SignDay) {
    super.dataSource = day;
    if (!day) return;
    const { canGet, got, tpl } = day;
    const gifts = this.nodes.listItem;
    gifts.array = ItemTool.splitAsItems(tpl.rwd0);
    // A tap anywhere claims what waits; else they explain themselves.
    gifts.mouseEnabled = !canGet || got;
    const number = this.nodes.lblDay;
    number.text = `${tpl.param1}`.padStart(2, '0');
    this.nodes.txtDay.text = tpl.param4Desc;
    this.nodes.imgHighlight.visible = this.nodes.claim.visible = canGet && !got;
    this.nodes.imgGot.visible = got;
    this.gray = got;
  }
}

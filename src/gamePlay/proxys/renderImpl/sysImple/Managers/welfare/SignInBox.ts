/*
 * Draws one day of the sign-in and passes a tap on to the sign manager, which decides what the tap
 * does. The flags come ready from that manager; only the choice between the marks is made here.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { SysRef } from '#game';
import { neighbours } from './neighbours';
import type { SignTpl } from './SignTpl';

/** A day of the sign-in: its gift, and how its two claims stand. */
export interface SignDay extends ItemEntry {
  readonly tpl: SignTpl;
  readonly canGet1: boolean;
  readonly hasGet1: boolean;
  readonly canGet2: boolean;
  readonly hasGet2: boolean;
}

const NOW = '#147558';
const SOFT = '#5A5A5A';

/** A tap anywhere claims what the day still has. */
export class SignInBox extends Box<SignDay> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.ctn.canOperate = false;
    this.on('click', this, () => {
      const { tpl } = this.dataSource ?? {};
      if (tpl) SysRef.signManager.checkSign(tpl);
    });
  }

  override set dataSource(entry: SignDay) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet1, canGet2, hasGet1, hasGet2, tpl } = entry;
    // A missing advertisement manager counts as no videos.
    const videos = !!neighbours.adManager?.isShow;
    this.nodes.state1.visible = hasGet1 && hasGet2;
    this.nodes.state2.visible = hasGet1 && !hasGet2 && (!videos || canGet2);
    // Exactly one of state2 and state3 shows between the two claims: this one while a video is
    // offered and the second claim is not yet open, the other in the remaining cases.
    this.nodes.state3.visible = hasGet1 && !hasGet2 && !canGet2 && videos;
    // Before the first claim the dot follows that claim, afterwards the second.
    this.nodes.tip.visible = hasGet1 ? canGet2 && !hasGet2 : canGet1;
    this.disabled = hasGet1 && hasGet2;
    const isOpen = (canGet1 && !hasGet1) || (canGet2 && !hasGet2);
    this.nodes.imgMask.visible = isOpen;
    const day = this.nodes.day;
    // Day 3 reads 03, day 12 stays as it is; index 0 shows no number.
    day.text = `${tpl.index}`.padStart(2, '0');
    day.visible = tpl.index !== 0;
    day.color = isOpen ? NOW : SOFT;
    const { dwBaseId, dwCount } = entry;
    this.nodes.ctn.dataSource = { dwBaseId, dwCount };
  }
}

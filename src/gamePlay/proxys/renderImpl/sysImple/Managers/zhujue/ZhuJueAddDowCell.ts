/*
 * Draws one line-up slot as locked, empty or filled, from the ArtSlot it is given, and opens the
 * art's skill details on a tap.
 */
import { Box } from '#engine';
import { StrTools, SysRef, ZhuJueDaofaTpl } from '#game';
import type { ArtSlot } from './ZhuJueBuZhen';

const OPENS = 1631; // &0&级解锁

/** A slot for an art of a line-up. A tap tells what its art does. */
export class ZhuJueAddDowCell extends Box<ArtSlot> {
  override get dataSource(): ArtSlot | null {
    return super.dataSource;
  }
  override set dataSource(slot: ArtSlot | null) {
    super.dataSource = slot;
    if (!slot) return;
    const { index, isLock, num, tpl } = slot;
    const lock = this.nodes.lock;
    // A slot that holds an art shows no lock, even below its level; the plus sign needs a slot
    // both open and empty.
    lock.visible = isLock && !tpl;
    lock.nodes.lockTip.text = StrTools.getLocalText(OPENS, [num]);
    this.nodes.imgBgNum.nodes.lblNum.text = `${index + 1}`;
    this.nodes.add.visible = !isLock && !tpl;
    this.nodes.dowName.text = tpl?.daofaName ?? '';
    const icon = this.nodes.icon;
    icon.visible = tpl !== null;
    icon.resID = tpl ? `${ZhuJueDaofaTpl.getSkillIcon(tpl.skillId)}.png` : '';
  }

  override onTap(): void {
    // An empty slot has id 0, so a tap on it does nothing.
    const { id } = this.dataSource ?? {};
    if (id) SysRef.zhujueDaofaSkillDetail.openBySign(id);
  }
}

import type { RmbTpl } from '#game';
import { ActivityGiftListPanel, ActivitySubTpl, packsOf } from '#game';

/** Packs for the last night of the year. Their ids stand in its first row. */
export class NianMonsterBaseGift extends ActivityGiftListPanel {
  protected override get packs(): readonly RmbTpl[] {
    const entry = this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE);
    return packsOf(ActivitySubTpl.queryByMainID(entry?.mainID ?? 0));
  }
}

import { Claim, StarGiftPanel, SysRef, TplTable, UITools } from '#game';
import { guanfuxuanshang2UI } from '#views';
import { GemChapterTpl } from './GemChapterTpl';

/** All chapters of the gem bounty, and what each gives for all its stars. */
export class GemChapterPanel extends StarGiftPanel<guanfuxuanshang2UI> {
  constructor() {
    super(guanfuxuanshang2UI);
  }

  /** At a chapter with something to claim, else at the player's. */
  protected override afterOpen(): void {
    super.afterOpen();
    const { gemInsManager: bounty } = SysRef;
    const due = this.gifts.findIndex(({ chapter }) => bounty.prizeOf(chapter) === Claim.DUE);
    const now = this.gifts.findIndex(({ chapter }) => chapter === bounty.reached);
    UITools.reveal(this._ui.listRwd, due < 0 ? now : due);
  }

  protected override get gifts(): readonly GemChapterTpl[] {
    return TplTable.getTbl(GemChapterTpl).getFlattenList();
  }
}

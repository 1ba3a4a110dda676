/*
 * Shows packs under a tab of their own in the pet activity and adds a button for the rules.
 */
import type { ActFrameManager } from '#game';
import { ActivityGiftListPanel, ActivityType, IntroPanel } from '#game';
import { zixuanzhaohuan8UI } from '#views';

const TAB = 196;
const RULES = 1515; // 1. 购买礼包可以获得引灵道具和灵宠碎片。 2. 礼包数量有限，买完为止。

/** Packs with pieces of pets. */
export class YiShouLiBaoManager extends ActivityGiftListPanel<zixuanzhaohuan8UI> {
  constructor(master: ActFrameManager) {
    super(ActivityType.PetOptional, TAB, master, zixuanzhaohuan8UI);
  }

  protected override initPanel(): void {
    // Has to stay: without it the page would lose what its base sets up.
    super.initPanel();
    this._ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }
}

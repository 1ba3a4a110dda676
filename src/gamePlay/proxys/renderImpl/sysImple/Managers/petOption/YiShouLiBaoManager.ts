import type { ActFrameManager } from '#game';
import { ActivityGiftListPanel, ActivityType, IntroPanel } from '#game';
import { zixuanzhaohuan8UI } from '#views';

const TAB = 196;
const RULES = 1515;

/** Packs with pieces of pets. */
export class YiShouLiBaoManager extends ActivityGiftListPanel<zixuanzhaohuan8UI> {
  constructor(master: ActFrameManager) {
    super(ActivityType.PetOptional, TAB, master, zixuanzhaohuan8UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }
}

import type { ActFrameManager } from '#game';
import { ActivityGiftListPanel, ActivityType, SysRef } from '#game';

const PACKS = 198;

/** Packs of jade for the dragon. */
export class JuLongBaoZangGift extends ActivityGiftListPanel {
  constructor(type: number = ActivityType.LIMIT, master: ActFrameManager = SysRef.limitManager) {
    super(type, PACKS, master);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.4': this.checkTip });
  }
}

import type { ActFrameManager } from '#game';
import { ActivityGiftListPanel, ActivityType, NewSerType } from '#game';

/** Packs of incense. */
export class ZenSpiritGiftPanel extends ActivityGiftListPanel {
  constructor(master: ActFrameManager) {
    super(ActivityType.RELIC_ZLXS_LOTTERY, NewSerType.RELIC_ZLXS_LOTTERY_GIFT, master);
  }
}

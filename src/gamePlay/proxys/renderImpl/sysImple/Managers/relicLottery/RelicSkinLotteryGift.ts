/*
 * Binds the common list of gift packs to the activity and gift tab of the workshop.
 */
import type { ActFrameManager } from '#game';
import { ActivityGiftListPanel, ActivityType, NewSerType } from '#game';

/** Packs of feathers. */
export class RelicSkinLotteryGift extends ActivityGiftListPanel {
  constructor(master: ActFrameManager) {
    super(ActivityType.RELIC_SKIN_LOTTERY, NewSerType.RELIC_SKIN_LOTTERY_GIFT, master);
  }
}

import type { ActFrameManager } from '#game';
import { ActivityGiftListPanel, ActivityType } from '#game';

const TAB = 196;

/** Packs with pieces of pets. */
export class YiShouLiBaoManager extends ActivityGiftListPanel {
  constructor(master: ActFrameManager) {
    super(ActivityType.PetOptional, TAB, master);
  }
}

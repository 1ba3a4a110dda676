import { ActivityGiftListPanel, ActivityType, SysRef } from '#game';

const PACKS = 73;

/** The shop that sells ropes, and nothing else. */
export class YBLotteGiftManager extends ActivityGiftListPanel {
  constructor() {
    super(ActivityType.LIMIT, PACKS, SysRef.limitManager);
  }
}

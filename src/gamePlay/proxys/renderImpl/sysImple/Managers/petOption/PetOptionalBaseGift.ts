import { ActivityGiftListPanel, SysRef } from '#game';

/** Packs with whistles. */
export class PetOptionalBaseGift extends ActivityGiftListPanel {
  /** One of them costs nothing. */
  get tip(): boolean {
    return this.packs.some(({ id }) => SysRef.activityMan.getRechargeTip(id));
  }
}

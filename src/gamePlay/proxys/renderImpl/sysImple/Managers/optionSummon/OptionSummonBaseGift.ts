import { ActivityGiftListPanel, SysRef } from '#game';

/** Packs with tickets for the bell. */
export class OptionSummonBaseGift extends ActivityGiftListPanel {
  /** One of them costs nothing. */
  get tip(): boolean {
    return this.packs.some(({ id }) => SysRef.activityMan.getRechargeTip(id));
  }
}

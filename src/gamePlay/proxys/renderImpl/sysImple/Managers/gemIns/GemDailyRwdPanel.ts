import { StarGiftPanel, SysRef } from '#game';
import { guanfuxuanshang3UI } from '#views';

/** What the stars of the gem bounty give each day. */
export class GemDailyRwdPanel extends StarGiftPanel<guanfuxuanshang3UI> {
  constructor() {
    super(guanfuxuanshang3UI);
  }

  protected override get gifts() {
    return SysRef.gemInsManager.dayGifts;
  }

  override render(): void {
    super.render();
    if (this.isOpen) this._ui.labCount.text = `${SysRef.gemInsManager.stars}`;
  }
}

import { StarGiftPanel, SysRef } from '#game';
import { jianzhongmeiriUI } from '#views';

/** What the stars of all chapters give each day. */
export class TombDayPanel extends StarGiftPanel<jianzhongmeiriUI> {
  constructor() {
    super(jianzhongmeiriUI);
  }

  protected override initManager(): void {
    this.followOpen({ '2.154': this.render });
  }

  protected override get gifts() {
    return SysRef.tombOfSwordPanel.arrs;
  }

  override render(): void {
    super.render();
    if (this.isOpen) this._ui.labCount.text = `${SysRef.tombOfSwordManager.stars}`;
  }
}

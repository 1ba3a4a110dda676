import { ManagerBase, SysRef, UIStage } from '#game';
import { guanfuxuanshang3UI } from '#views';

/** What the stars of the gem bounty give each day. */
export class GemDailyRwdPanel extends ManagerBase<guanfuxuanshang3UI> {
  constructor() {
    super(guanfuxuanshang3UI);
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.btnClose.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.render();
  }

  render(): void {
    if (!this.isOpen) return;
    this._ui.labCount.text = `${SysRef.gemInsManager.stars}`;
    this._ui.listRwd.array = SysRef.gemInsManager.dayGifts;
  }
}

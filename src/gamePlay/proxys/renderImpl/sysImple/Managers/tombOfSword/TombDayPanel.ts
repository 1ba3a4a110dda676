import { ManagerBase, SysRef, UIStage } from '#game';
import { jianzhongmeiriUI } from '#views';

/** What the stars of all chapters give each day. */
export class TombDayPanel extends ManagerBase<jianzhongmeiriUI> {
  constructor() {
    super(jianzhongmeiriUI);
  }

  protected override initManager(): void {
    this.followOpen({ '2.154': this._render });
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.btnClose.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    this._ui.labCount.text = `${SysRef.tombOfSwordManager.stars}`;
    this._ui.listRwd.array = SysRef.tombOfSwordPanel.arrs;
  }
}

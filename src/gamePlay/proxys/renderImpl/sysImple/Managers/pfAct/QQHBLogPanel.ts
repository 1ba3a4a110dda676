/*
 * Shows the red packet's two logs in one list, switched by tabs. Opening, a change of tab and a
 * '28.141' notice all lead to refreshLog, which reads the state that qqHongBao holds.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { shouq3UI } from '#views';

const WITHDRAWALS = 0;

/** What went into the red packet, and out of it. */
export class QQHBLogPanel extends ManagerBase<shouq3UI> {
  private _rmbLog = true;

  constructor() {
    super(shouq3UI);
  }

  protected override initManager(): void {
    this.followOpen({ '28.141': this.refreshLog, '28.29': this.closeMe });
  }

  /** It shows withdrawals. */
  get rmbLog(): boolean {
    return this._rmbLog;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this.refreshLog);
    this._ui.tabType.selectedIndex = WITHDRAWALS;
  }

  protected override afterOpen(): void {
    this.refreshLog();
  }

  refreshLog(): void {
    const { imgNoLogTip, listLog, tabType } = this._ui;
    const { rmblog = [], rmbtxlog = [] } = SysRef.qqHongBao.state ?? {};
    // Must be set before the list gets its entries, because the cells read rmbLog to know what an
    // entry's numbers mean.
    this._rmbLog = tabType.selectedIndex === WITHDRAWALS;
    listLog.array = this._rmbLog ? rmbtxlog : rmblog;
    imgNoLogTip.visible = listLog.array.length === 0;
  }
}

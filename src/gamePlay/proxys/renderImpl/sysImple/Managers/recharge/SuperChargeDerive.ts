import { ActivityType, RDBinder, SysRef } from '#game';
import type { stClickOAItem } from '#netData';
import { SuperCharge } from './SuperCharge';

const TAB = 420;
const RECHARGE = 3;

/** The same in the window where money is paid. */
export class SuperChargeDerive extends SuperCharge {
  constructor() {
    super(ActivityType.SPECIAL, SysRef.specialActivityManager);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.4': this._listed, '28.20': this._listed });
  }

  activityIsOpen(): boolean {
    return this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE) !== null;
  }

  updataRed(on: boolean): void {
    for (const dot of [TAB, RECHARGE]) RDBinder.sendTip(this, dot, on);
  }

  protected override checkTip(): void {
    super.checkTip();
    this._listed();
  }

  protected override handleGetRwd(claim: stClickOAItem): void {
    this.had = null;
    super.handleGetRwd(claim);
  }

  private _listed(): void {
    this.updataRed(this.activityIsOpen() && this.Master.getSubTip(this.MAIN_TYPE, this.SUB_TYPE));
    const { rechargeFrame } = SysRef;
    if (rechargeFrame.isOpen) rechargeFrame.refreshTabs();
  }
}

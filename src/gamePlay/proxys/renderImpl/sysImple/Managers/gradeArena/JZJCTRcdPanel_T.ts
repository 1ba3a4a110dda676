import { ManagerBase, SysRef, UIStage } from '#game';
import { juezhanchongtian5UI } from '#views';
import { PeakQuery } from './gradeRules';
import { foughtReports } from './JZJCTRcdPanel';

/** The player's own matches of the peak. */
export class JZJCTRcdPanel_T extends ManagerBase<juezhanchongtian5UI> {
  constructor() {
    super(juezhanchongtian5UI);
  }

  protected override initManager(): void {
    this.followOpen({ '32.12': ({ info }) => (this._ui.listRcd.array = foughtReports(info)) });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    SysRef.jzjctManager._sendMsg(PeakQuery.QUERY_REPORT);
  }
}

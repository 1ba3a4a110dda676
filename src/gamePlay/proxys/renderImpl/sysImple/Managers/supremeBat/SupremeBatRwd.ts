import { ManagerBase, TplTable, UIStage } from '#game';
import { zhenyingzhizun3UI } from '#views';
import { SupremeRankRwdTpl } from './SupremeRankRwdTpl';

/** What all places get. */
export class SupremeBatRwd extends ManagerBase<zhenyingzhizun3UI> {
  constructor() {
    super(zhenyingzhizun3UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listRwd.array = TplTable.getTbl(SupremeRankRwdTpl).getFlattenList();
  }
}

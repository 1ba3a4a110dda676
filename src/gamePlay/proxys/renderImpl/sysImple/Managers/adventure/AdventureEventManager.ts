import { ManagerBase, TplTable, UIStage, UITools } from '#game';
import { maoxianzi5UI } from '#views';
import { AdventureEventTpl } from './AdventureEventTpl';
import { kindsOf } from './adventureRules';

/** Tells what can be met on the way. */
export class AdventureEventManager extends ManagerBase<maoxianzi5UI> {
  constructor() {
    super(maoxianzi5UI);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(_ui.listEvents, _ui.imgTipNext, null, true);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listEvents.array = kindsOf(TplTable.getTbl(AdventureEventTpl).getFlattenList());
  }
}

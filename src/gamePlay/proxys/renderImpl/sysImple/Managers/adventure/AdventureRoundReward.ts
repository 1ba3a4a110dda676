import { ManagerBase, SysRef, TplTable, UIStage, UITools } from '#game';
import { maoxianzi3UI } from '#views';
import { AdventureRoundTpl } from './AdventureRoundTpl';
import { sortedRounds } from './adventureRules';

/** What is given for so many rounds. */
export class AdventureRoundReward extends ManagerBase<maoxianzi3UI> {
  constructor() {
    super(maoxianzi3UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ '28.85': this.refreshPanel, '28.86': this.refreshPanel });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(_ui.listRounds, _ui.imgTipNext, null, true);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.refreshPanel();
  }

  refreshPanel(): void {
    const rows = TplTable.getTbl(AdventureRoundTpl).getFlattenList();
    this._ui.listRounds.array = sortedRounds(rows, SysRef.adventureBoard.currentReward);
  }
}

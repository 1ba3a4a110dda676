import { ManagerBase, UIStage } from '#game';
import { zhuanpan1UI } from '#views';
import { TurnTablePreTpl } from './TurnTablePreTpl';

/** The odds of a wheel. */
export class RulePanel extends ManagerBase<zhuanpan1UI> {
  private _type = 0;

  constructor() {
    super(zhuanpan1UI);
  }

  showPanel(type: number): void {
    this._type = type;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.listOdds.array = TurnTablePreTpl.queryByType(this._type);
  }
}

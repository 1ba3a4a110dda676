import { ManagerBase, UIStage } from '#game';
import { zhuanpan1UI } from '#views';
import type { WheelChance } from './OddsCell';
import { TurnTablePreTpl } from './TurnTablePreTpl';
import { RAREST } from './wheelRules';

/** The odds of a wheel. */
export class RulePanel extends ManagerBase<zhuanpan1UI> {
  private _type = 0;
  private _isRareWon = false;

  constructor() {
    super(zhuanpan1UI);
  }

  /** The rarest prize comes once, until new ones are put up. */
  showPanel(type: number, isRareWon: boolean): void {
    this._type = type;
    this._isRareWon = isRareWon;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const left = TurnTablePreTpl.queryByType(this._type).filter((_, i) => i !== RAREST || !this._isRareWon);
    const all = left.reduce((sum, { probability }) => sum + probability, 0);
    this._ui.listOdds.array = left.map(({ name, probability }): WheelChance => ({ name, share: probability / all }));
  }
}

/*
 * Lists what the prizes of one wheel are worth in odds. Opening goes through showPanel, which
 * keeps the type and whether the rarest prize is gone, because the list is worked out from both
 * only after the panel has opened.
 */
import { drawnPrizes, ManagerBase, MyLogicData, UIStage } from '#game';
import { zhuanpan1UI } from '#views';
import { TurnTablePreTpl } from './TurnTablePreTpl';
import { TurnTableTpl } from './TurnTableTpl';
import { wheelChances } from './wheelRules';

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
    // The player's level has a say in the prizes, so they are read at each opening.
    const prizes = TurnTableTpl.prizesOf(this._type, MyLogicData.getLevel());
    const weights = TurnTablePreTpl.queryByType(this._type).map(({ probability }) => probability);
    this._ui.listOdds.array = drawnPrizes(wheelChances(prizes, weights, this._isRareWon));
  }
}

import { oddsUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import type { Chance } from './chances';
import { drawnPrizes } from './drawnPrizes';

export interface Odds {
  /** What is rolled for. */
  readonly chances: readonly Chance[];
  /** What comes for sure, and when. */
  readonly sure?: string;
}

/** What a draw can give, and how often: one page for all draws that cost something. */
export class OddsPanel extends ManagerBase<oddsUI> {
  private _odds: Odds = { chances: [] };

  constructor() {
    super(oddsUI);
  }

  protected override initManager(): void {
    // Events change their prizes, or end.
    this.follow({ '28.29': this.closeMe });
  }

  show(odds: Odds): void {
    this._odds = odds;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { labSure, listOdds } = this._ui;
    const { chances, sure = '' } = this._odds;
    labSure.text = sure;
    listOdds.array = drawnPrizes(chances);
  }
}

import type { FightResult, ItemEntry, Outcome } from '#game';
import { ContestField, ItemGetPanel, MapActType, SysRef } from '#game';

/** Where lent heroes fight. */
export class ZhuwangField extends ContestField {
  private _first: readonly ItemEntry[] = [];

  protected get act(): number {
    return MapActType.ZHUWANG;
  }

  override get endOpenPanel() {
    return SysRef.zhuwang;
  }

  /** `first` is what a tier gives that was never reached before: it is handed over after the result. */
  fightSeries(fights: readonly FightResult[], outcome: Outcome, first: readonly ItemEntry[]): void {
    this._first = first;
    this.fightOut(fights, outcome);
  }

  protected override showOutcome(outcome: Outcome, then: () => void): void {
    super.showOutcome(outcome, () => {
      then();
      if (this._first.length) ItemGetPanel.getMe().showPanel(this._first);
      this._first = [];
    });
  }
}

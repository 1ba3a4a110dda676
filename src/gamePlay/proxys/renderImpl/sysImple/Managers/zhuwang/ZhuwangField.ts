import type { FightResult, ItemEntry, Outcome } from '#game';
import { ContestField, ItemGetPanel, MapActType, SysRef } from '#game';

/** Where lent heroes fight. */
export class ZhuwangField extends ContestField {
  private _first: readonly ItemEntry[] = [];
  /** The player's rank before it; null for none. */
  private _oldRank: number | null = null;

  protected get act(): number {
    return MapActType.ZHUWANG;
  }

  override get endOpenPanel() {
    return SysRef.zhuwang;
  }

  /** `first` is what a tier gives that was never reached before: it is handed over after the result. */
  fightSeries(fights: readonly FightResult[], outcome: Outcome, first: readonly ItemEntry[]): void {
    this._first = first;
    this._oldRank = SysRef.zhuwang.rank;
    this.fightOut(fights, outcome);
  }

  /** The arena has told the new rank meanwhile. */
  protected override showOutcome(outcome: Outcome, then: () => void): void {
    const { rank } = SysRef.zhuwang;
    const ranks: Outcome['moves'] = rank ? [{ label: '名次', from: this._oldRank, to: rank, isRank: true }] : [];
    super.showOutcome({ ...outcome, moves: [...outcome.moves, ...ranks] }, () => {
      then();
      if (this._first.length) ItemGetPanel.getMe().showPanel(this._first);
      this._first = [];
    });
  }
}

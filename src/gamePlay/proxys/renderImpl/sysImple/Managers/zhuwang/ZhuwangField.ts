import type { FightResult, Outcome } from '#game';
import { ContestField, MapActType, SysRef } from '#game';

/** Where lent heroes fight. */
export class ZhuwangField extends ContestField {
  /** The player's rank before it; null for none. */
  private _oldRank: number | null = null;

  protected get act(): number {
    return MapActType.ZHUWANG;
  }

  override get endOpenPanel() {
    return SysRef.zhuwang;
  }

  fightSeries(fights: readonly FightResult[], outcome: Outcome): void {
    if (this.hasBegun(fights)) return;
    this._oldRank = SysRef.zhuwang.rank;
    this.fightOut(fights, outcome);
  }

  /** The arena has told the new rank meanwhile. */
  protected override showOutcome(outcome: Outcome, then: () => void): void {
    const { rank } = SysRef.zhuwang;
    const ranks: Outcome['moves'] = rank ? [{ label: '名次', from: this._oldRank, to: rank, isRank: true }] : [];
    super.showOutcome({ ...outcome, moves: [...outcome.moves, ...ranks] }, then);
  }
}

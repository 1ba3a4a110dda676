import type { Outcome } from '#game';
import { ContestField, MapActType, SysRef } from '#game';

/** Where lent heroes fight. */
export class ZhuwangField extends ContestField {
  /** The player's rank as the series was asked for, null for none: the new one may be told before its fights. */
  oldRank: number | null = null;

  protected get act(): number {
    return MapActType.ZHUWANG;
  }

  override get endOpenPanel() {
    return SysRef.zhuwang;
  }

  /** The arena has told the new rank meanwhile. */
  protected override showOutcome(outcome: Outcome, then: () => void): void {
    const { rank } = SysRef.zhuwang;
    const ranks: Outcome['moves'] = rank ? [{ label: '名次', from: this.oldRank, to: rank, isRank: true }] : [];
    super.showOutcome({ ...outcome, moves: [...outcome.moves, ...ranks] }, then);
  }
}

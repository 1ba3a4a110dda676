import type { Outcome } from '#game';
import { ContestField, MapActType, SysRef } from '#game';

/** Where lent heroes fight. */
export class ZhuwangField extends ContestField {
  protected get act(): number {
    return MapActType.ZHUWANG;
  }

  override get endOpenPanel() {
    return SysRef.zhuwang;
  }

  /** The arena has told the new rank meanwhile. */
  protected override showOutcome(outcome: Outcome, then: () => void): void {
    const ranks = this.rankMove(SysRef.zhuwang.rank ?? 0);
    super.showOutcome({ ...outcome, moves: [...outcome.moves, ...ranks] }, then);
  }
}

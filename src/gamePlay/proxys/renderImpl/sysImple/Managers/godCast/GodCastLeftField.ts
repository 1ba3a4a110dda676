import type { CombatFieldBase, FightResult, ManagerBase } from '#game';
import { MapActType, SeriesField, SysRef } from '#game';

/** Where the left pillar is held. Whoever holds it goes on to the right one. */
export class GodCastLeftField extends SeriesField {
  protected override get playsType(): number {
    return MapActType.GODCAST_LEFT;
  }
  protected override get home(): ManagerBase {
    return SysRef.godCastStage;
  }

  override get otherHalf(): CombatFieldBase {
    return SysRef.godCastRightField;
  }

  /** What follows a defeat is the same at both pillars. */
  override challenge(ask: () => void, lineUp?: () => void): void {
    super.challenge(ask, lineUp);
    const { advice, fightAgain } = this;
    Object.assign(SysRef.godCastRightField, { advice, fightAgain });
  }

  /** The right pillar has a field of its own. */
  protected override playNext(right: FightResult): boolean {
    // Who has left the battle only hears how it ended.
    if (!this.isOpen) return false;
    this.cleanField();
    this._chlgInfo = null;
    SysRef.combatChlgManager.handleChlgCombat(right);
    return true;
  }
}

import type { FightResult, ManagerBase } from '#game';
import { InsTpl, MapActType, ModeField, SysRef, TplTable } from '#game';

/** Where the left pillar is held. Whoever holds it goes on to the right one. */
export class GodCastLeftField extends ModeField {
  private _right: FightResult | null = null;

  protected override get playsType(): number {
    return MapActType.GODCAST_LEFT;
  }
  protected override get home(): ManagerBase {
    return SysRef.godCastStage;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '7.29': ({ fights, thecode }) => thecode === 0 && this._playBoth(fights) });
  }

  /** What follows a defeat is the same at both pillars. */
  override challenge(ask: () => void, lineUp?: () => void): void {
    super.challenge(ask, lineUp);
    const { advice, fightAgain } = this;
    Object.assign(SysRef.godCastRightField, { advice, fightAgain });
  }

  private _playBoth([left, right]: readonly FightResult[]): void {
    if (TplTable.getTbl(InsTpl).getTplInfo(left?.insid ?? 0)?.mapActType !== this.playsType) return;
    if (SysRef.combatChlgManager.isToldAgain(left, this)) return;
    SysRef.combatChlgManager.handleChlgCombat(left);
    this._right = right;
    // The result is that of the last one.
    SysRef.combatChlgManager.left.begin(right.insid);
  }

  override awaits(insid: number): boolean {
    return super.awaits(insid) || (!!this._right && this._right.insid === insid);
  }

  override overtake(): void {
    this._right = null;
    super.overtake();
  }

  override finishChlg(noCombat = false): void {
    const { _right: right } = this;
    this._right = null;
    // Who has left the battle only hears how it ended.
    if (!right || !this.isOpen || this._isReplay) {
      super.finishChlg(noCombat);
      return;
    }
    this.cleanField();
    this._chlgInfo = null;
    SysRef.combatChlgManager.handleChlgCombat(right);
  }
}

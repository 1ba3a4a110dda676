/*
 * Fits the shared window for one pairing to the tower's contest by giving the base class its own
 * constants and manager. While open, it asks for the pairing again on each '31.185', as long as
 * the fight's `winside` is still `OPEN`.
 */
import { CsChapionRacePanel, SysRef } from '#game';
import { FIGHTS, ORIGIN, TrugaAsk } from './trugaRules';

const OPEN = 2;

/** Two who meet in the contest. */
export class TrugaRacePanel extends CsChapionRacePanel {
  protected override initManager(): void {
    this.followOpen({ '31.185': this._askAgain });
  }

  /** The fight may have been decided meanwhile. */
  private _askAgain(): void {
    const { briefinginfo, winside } = this._info ?? {};
    if (briefinginfo && winside === OPEN)
      this.sendRpcNotice('31.188', { nType: TrugaAsk.CELL, nParm1: Number(briefinginfo.battleTmpId) });
  }

  override get fightType(): number {
    return FIGHTS;
  }
  override get operType(): number {
    return ORIGIN;
  }
  protected override get chapion() {
    return SysRef.trugaChapion;
  }
  protected override get playsItself(): boolean {
    return false;
  }
}

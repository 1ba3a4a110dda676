import { timer } from '#engine';
import { EventSoundRes, MapActType, MapSwitchTool, MyLogicData, UIStage } from '#game';
import { neighbours } from './neighbours';

/** Ms after the first combat power in which heroes are still being read. */
const SETTLING = 2000;
/** Ms in which a battle comes whose line-up has just been saved. */
const SOON = 500;

/** Shows by how much the combat power has risen, as soon as no panel or battle is in the way. */
export class PowerTips {
  private _prevCp = MyLogicData.getCP();
  private _cpStartT = 0;
  /** The power before a rise that is not shown yet. */
  private _held: number | null = null;

  changed(): void {
    const now = MyLogicData.getCP();
    const before = this._prevCp;
    this._prevCp = now;
    if (before === 0) this._cpStartT = timer.now;
    else if (now > before && timer.now - this._cpStartT > SETTLING) {
      // The numbers may have to wait, what has been reached is heard at once.
      neighbours.soundCtrl?.playFollowingSound?.(EventSoundRes.FUNCTION_UP);
      if (neighbours.cardMain?.isOpen) return;
      this._held ??= before;
      this.checkShowCPChangeTips();
    }
  }

  checkShowCPChangeTips(): void {
    if (this._held !== null) timer.once(SOON, this, this._show);
  }

  private _show(): void {
    const before = this._held;
    const isFighting = MapSwitchTool.mapActID > MapActType.AUTO_HUNT;
    if (before === null || isFighting || UIStage.getMe().hasFloatUI()) return;
    this._held = null;
    if (this._prevCp > before) neighbours.cpChangeTip?.showCPChange(before, this._prevCp);
  }
}

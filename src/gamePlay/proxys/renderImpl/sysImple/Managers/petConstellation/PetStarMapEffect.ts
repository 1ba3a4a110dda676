/*
 * Plays the star-up sound when its window opens and closes on a tap; it needs no data from whoever
 * opens it.
 */
import { EventSoundRes, ManagerBase, SysRef, UIStage } from '#game';
import { zhanling13UI } from '#views';

/** A box of a star map has opened. */
export class PetStarMapEffect extends ManagerBase<zhanling13UI> {
  constructor() {
    super(zhanling13UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    SysRef.soundCtrl.playEffectSound(EventSoundRes.STAR_UP, true);
  }
}

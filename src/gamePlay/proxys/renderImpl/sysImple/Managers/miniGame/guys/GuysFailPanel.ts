/*
 * Plays the sound and effect of a lost run and, once closed, has guysManager start the road with
 * the id given to open again.
 */
import { EventSoundRes, ManagerBase, ResGetTools, SysRef, UIStage } from '#game';
import { dianbingzi5UI } from '#views';

const FAILED = '1199';

/** The crowd is gone: there is only another try. */
export class GuysFailPanel extends ManagerBase<dianbingzi5UI> {
  private _id = 1;

  constructor() {
    super(dianbingzi5UI);
  }

  open({ id }: { readonly id: number }): void {
    this._id = id;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { strict4Close: true });
    for (const button of [this._ui.btnAgain, this._ui.btnClose]) button.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    SysRef.soundCtrl.playEffectSound(EventSoundRes.FAILED, true);
    // Copied, since destroy takes children out of the list being walked.
    for (const effect of [...this._ui.boxEff.children]) effect.destroy();
    ResGetTools.playSkEffect(this._ui.boxEff, FAILED);
  }

  /** However it closes, unless the whole game does. */
  protected override afterClose(): void {
    super.afterClose();
    // GuysManager closes this panel in its own afterClose as well; without the check that would
    // open the game again.
    if (SysRef.guysManager.isOpen) SysRef.guysManager.open(this._id);
  }
}

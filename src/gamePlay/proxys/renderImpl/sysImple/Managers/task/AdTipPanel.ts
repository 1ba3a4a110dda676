/*
 * Asks whether to watch an advertisement for a double reward and hands the choice to the caller's
 * callback. tipAd stores the texts and the callback before it opens the panel, and both buttons
 * end in _finish.
 */
import { ManagerBase, UIStage } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { tishi7UI } from '#views';

const AD = 1;

/** Offers to double a reward by watching an advertisement. */
export class AdTipPanel extends ManagerBase<tishi7UI> {
  private _name = '';
  private _desc = '';
  private _answer: ((watched: boolean) => void) | null = null;

  constructor() {
    super(tishi7UI);
  }

  /** The answer comes once; false is the plain reward. */
  tipAd({ name }: { readonly name: string }, desc: string, answer: (watched: boolean) => void): void {
    this._name = name;
    this._desc = desc;
    this._answer = answer;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnAD.on('click', this, () =>
      PfApi.getMe().earnByAd(AD, this._name, (watched) => {
        // An advertisement that was not watched leaves the panel open, so the player can still
        // choose.
        if (watched) this._finish(true);
      }),
    );
    this._ui.btnFree.on('click', this, () => this._finish(false));
  }

  protected override afterOpen(): void {
    this._ui.htmlDesc.innerHTML = this._desc;
  }

  private _finish(watched: boolean): void {
    const answer = this._answer;
    // Cleared before the call, so a second finish finds null and answers nothing.
    this._answer = null;
    answer?.(watched);
    this.closeMe();
  }
}

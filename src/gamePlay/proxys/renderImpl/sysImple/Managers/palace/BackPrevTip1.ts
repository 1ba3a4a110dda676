/*
 * Shows the items it was opened with as a list of returns, after turning them into the client's
 * form. Its one button just closes it, so nothing is decided here.
 */
import { ItemTool, showReturns, TipsBase } from '#game';
import { yingxiongshendian1UI } from '#views';

/** Lists what heroes would give back. */
export class BackPrevTip1 extends TipsBase<yingxiongshendian1UI, { readonly items: readonly object[] }> {
  constructor() {
    super(yingxiongshendian1UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnDone.on('click', this, this.closeMe);
  }

  protected override renderInfo(): void {
    showReturns(this._ui, ItemTool.srv2Client(this._info.items));
  }

  protected override refresh(): void {}
}

import { SysRef } from '#game';
import { LitRetPanel } from './LitRetPanel';

/** A day's result of the hundred draws, with the buttons that its caller gives. */
export class HundredRetPanel extends LitRetPanel {
  protected override readonly light = 1042;

  protected override initPanel(): void {
    this.setFree();
    // It closes by itself; then comes what the caller gave.
    this._ui.btnClose.on('click', this, () => this._callBack?.());
    this._ui.btnGet.on('click', this, () => this._closeCall?.());
  }

  protected override afterClose(): void {
    super.afterClose();
    SysRef.cardAniPanel.closeMe();
  }

  protected override renderPanel(): void {
    const { btnClose, btnGet, htmlDesc } = this._ui;
    htmlDesc.innerHTML = '';
    btnGet.visible = true;
    btnClose.label = this._desc;
    btnGet.label = this._btnDesc;
  }
}

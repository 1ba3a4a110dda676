import type { SkEffect } from '#game';
import { EventSoundRes, ResGetTools, SysRef } from '#game';
import { zixuanzhaohuan1UI } from '#views';
import { SummonRetPanel } from './SummonRetPanel';

const LIGHT = 1042;

/** A day's result of the hundred draws, with the buttons that its caller gives. */
export class HundredRetPanel extends SummonRetPanel<zixuanzhaohuan1UI> {
  private _light: SkEffect | null = null;

  constructor() {
    super(zixuanzhaohuan1UI);
  }

  protected override initPanel(): void {
    this.setFree();
    // It closes by itself; then comes what the caller gave.
    this._ui.btnClose.on('click', this, () => this._callBack?.());
    this._ui.btnGet.on('click', this, () => this._closeCall?.());
  }

  protected override afterOpen(): void {
    this._light?.dispose();
    this._light = ResGetTools.playOpenLoopSkEffect(LIGHT, this._ui.imgBg);
    SysRef.soundCtrl.playEffectSound(EventSoundRes.ITEM_GOT, true);
    super.afterOpen();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._light?.dispose();
    this._light = null;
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

import type { SkEffect } from '#game';
import { EventSoundRes, GainPanel, ResGetTools, SysRef, UIStage } from '#game';
import type { pbQianChouResult } from '#netData';
import { zixuanzhaohuan9UI } from '#views';
import { gainsIn } from './tenDraws';

const LIGHT = 1413;
/** Where the button that closes stands beside the other one. */
const LEFT = 243;
/** Where it stands alone. */
const MIDDLE = 365;

/** Ten draws, one after the other. The player may look at them, or keep them. */
export class QianChouSummonRetPanel extends GainPanel<zixuanzhaohuan9UI> {
  private _light: SkEffect | null = null;

  constructor() {
    super(zixuanzhaohuan9UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  /** Without `keep` there is nothing to decide. */
  showResult(result: pbQianChouResult, keep: (() => void) | null): void {
    this.showPanel(gainsIn(result), { callBack: keep });
  }

  protected get _list() {
    return this._ui.listCard;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnGet.on('click', this, () => {
      const keep = this._callBack;
      this._callBack = null;
      this.closeMe();
      keep?.();
    });
  }

  protected override afterOpen(): void {
    const { btnClose, btnGet, imgBg } = this._ui;
    this._light?.dispose();
    this._light = ResGetTools.playOpenLoopSkEffect(LIGHT, imgBg);
    SysRef.soundCtrl.playEffectSound(EventSoundRes.ITEM_GOT, true);
    btnGet.visible = this._callBack !== null;
    btnClose.x = btnGet.visible ? LEFT : MIDDLE;
    this._list.array = [];
    this.pushItemToList();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._light?.dispose();
    this._light = null;
  }
}

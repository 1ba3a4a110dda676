import { timer } from '#engine';
import type { SkEffect } from '#game';
import { ManagerBase, ResGetTools, SendMsgTools, SysRef, UIStage } from '#game';
import { xingjun08UI } from '#views';
import type { StarkingTpl } from './StarkingTpl';

const LIGHT = '1240';
const STAYS = 10_000;
const GOT = 'ty_obtain.mp3';

/** A star lord has taken its seat. Any tap closes it. */
export class StarKingEffPanel extends ManagerBase<xingjun08UI> {
  /** 0 shows the lord. */
  type = 0;
  private _lord: StarkingTpl | null = null;
  private _effect: SkEffect | null = null;

  constructor() {
    super(xingjun08UI);
  }

  showPanel(lord: StarkingTpl): void {
    this._lord = lord;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _lord: lord, _ui } = this;
    if (!lord) return;
    // What it has cost is told afterwards.
    SendMsgTools.pause = true;
    _ui.boxStarKing.visible = _ui.btnConfirm.visible = this.type === 0;
    _ui.Iocn.resID = `${lord.icon}.png`;
    _ui.nameLabel.text = lord.name;
    this._effect?.destroy();
    const shines = (): void => {
      if (!this.isOpen) return;
      this._effect = ResGetTools.playSkEffect(_ui.imgBg, LIGHT, 'texiao', true);
      timer.once(STAYS, this, this.closeMe);
    };
    this._effect = ResGetTools.playSkEffect(_ui.imgBg, LIGHT, 'texiao', false, 0, true, shines);
    SysRef.soundCtrl.playEffectSound(GOT, true);
  }

  protected override afterClose(): void {
    SendMsgTools.pause = false;
    timer.clear(this, this.closeMe);
    this._effect?.destroy();
    this._effect = null;
  }
}

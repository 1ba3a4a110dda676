/*
 * Shows a constellation that has just been lit, with its name and a sound, until a click closes
 * it. Closing also clears the manager's actInfo, the answer that led to the panel being shown.
 */
import { EventSoundRes, ManagerBase, SysRef, UIStage } from '#game';
import { xingxiujihuoUI } from '#views';
import type { Constellation } from './consTypes';

/** A constellation is lit. */
export class PetConsActPanel extends ManagerBase<xingxiujihuoUI> {
  private _lit: Constellation | null = null;

  constructor() {
    super(xingxiujihuoUI);
  }

  /**
   * Stores the constellation before opening, since afterOpen reads it and shows nothing without
   * it.
   */
  showPanel(info: Constellation): void {
    this._lit = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.boxXingxiu.mouseEnabled = false;
    this._ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    if (!this._lit) return;
    this._ui.boxXingxiu.dataSource = this._lit;
    this._ui.labName.text = this._lit.name;
    SysRef.soundCtrl.playEffectSound(EventSoundRes.ITEM_GOT, true);
  }

  protected override afterClose(): void {
    SysRef.petConstellationManager.actInfo = null;
  }
}

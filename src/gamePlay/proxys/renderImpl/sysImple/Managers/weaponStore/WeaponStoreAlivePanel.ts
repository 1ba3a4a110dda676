/*
 * Shows a weapon that was just put together, with its name and a sound. showPanel keeps the weapon
 * and opens the panel; afterOpen then fills it in, and a click closes it.
 */
import { EventSoundRes, ManagerBase, SysRef, UIStage } from '#game';
import { shenbingjihuoUI } from '#views';
import type { ShownWeapon } from './WeaponStoreIconBox';

/** A divine weapon is whole again. */
export class WeaponStoreAlivePanel extends ManagerBase<shenbingjihuoUI> {
  private _weapon: (ShownWeapon & { readonly name: string }) | null = null;

  constructor() {
    super(shenbingjihuoUI);
  }

  showPanel(info: ShownWeapon & { readonly name: string }, _type: number): void {
    this._weapon = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.boxShenbing.mouseEnabled = false;
    this._ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _ui, _weapon } = this;
    // Opened by another way than showPanel, there is no weapon to draw, and no sound either.
    if (!_weapon) return;
    _ui.boxShenbing.dataSource = _weapon;
    _ui.labName.text = _weapon.name;
    SysRef.soundCtrl.playEffectSound(EventSoundRes.ITEM_GOT, true);
  }
}

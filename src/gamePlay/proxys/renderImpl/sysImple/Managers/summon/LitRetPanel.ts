/*
 * Plays a looping light over the background and a sound at each opening of a result panel, and
 * disposes of the light when the panel closes. A subclass chooses the light by its number.
 */
import type { SkEffect } from '#game';
import { EventSoundRes, ResGetTools, SysRef } from '#game';
import { zixuanzhaohuan1UI } from '#views';
import { SummonRetPanel } from './SummonRetPanel';

/** Shows what was drawn, but isn't the player's yet, under a light. */
export abstract class LitRetPanel extends SummonRetPanel<zixuanzhaohuan1UI> {
  /** The effect's number. */
  protected abstract readonly light: number;
  private _light: SkEffect | null = null;

  constructor() {
    super(zixuanzhaohuan1UI);
  }

  protected override afterOpen(): void {
    // If the panel opens again without closing, the former loop would otherwise run on with nobody
    // holding it.
    this._light?.dispose();
    this._light = ResGetTools.playOpenLoopSkEffect(this.light, this._ui.imgBg);
    SysRef.soundCtrl.playEffectSound(EventSoundRes.ITEM_GOT, true);
    super.afterOpen();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._light?.dispose();
    this._light = null;
  }
}

/*
 * Shows the picture of one hero over a looping light, with a sound, until the player taps.
 * showPanel stores the hero before it opens, because afterOpen reads it from there.
 */
import type { Card, SkEffect } from '#game';
import { EventSoundRes, ManagerBase, ResGetTools, SysRef, UIStage } from '#game';
import { gongxihuode2UI } from '#views';
import { heroPicture } from './CardTransCell';

const LIGHT = 1031;

/** Shows what a hero has become. */
export class CardTranRetPanel extends ManagerBase<gongxihuode2UI> {
  private _card: Card | null = null;
  private _light: SkEffect | null = null;

  constructor() {
    super(gongxihuode2UI);
  }

  showPanel(card: Card): void {
    this._card = card;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.boxCard.mouseEnabled = false;
    // Its button as well.
    _ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    if (this._card) this._ui.boxCard.dataSource = heroPicture(this._card.Tpl);
    // A light still held from an earlier opening goes first; otherwise its reference would be
    // overwritten and afterClose could no longer dispose of it.
    this._light?.dispose();
    this._light = ResGetTools.playOpenLoopSkEffect(LIGHT, this._ui.imgBg, 'open', 'loop');
    SysRef.soundCtrl.playEffectSound(EventSoundRes.ITEM_GOT, true);
  }

  protected override afterClose(): void {
    this._light?.dispose();
    this._light = null;
  }
}

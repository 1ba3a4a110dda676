/*
 * Shows a hero's level and stars before and after the resonance, with its model and a sound. The
 * old form and level are handed in, while the new ones are read off the card when the window
 * opens, so the card must have the lent values by then.
 */
import type { Card } from '#game';
import { CardTool, CardTpl, EventSoundRes, ManagerBase, ModelBox, SysRef, UIStage } from '#game';
import { yuanlishuijing9UI } from '#views';

/** What the resonance has lent a hero. */
export class LevStateSuccess extends ManagerBase<yuanlishuijing9UI> {
  private _rise: { readonly form: number; readonly level: number; readonly card: Card } | null = null;

  constructor() {
    super(yuanlishuijing9UI);
  }

  showSuccess(form: number, level: number, card: Card): void {
    this._rise = { form, level, card };
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnDone.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _rise: rise, _ui } = this;
    if (!rise) return;
    SysRef.soundCtrl.playEffectSound(EventSoundRes.STAR_UP, true);
    const { card, form, level } = rise;
    // A form that isn't in the table counts as 0 stars.
    const starsOf = (id: number): string => CardTool.getStarStr(CardTpl.queryByID(id)?.star ?? 0);
    _ui.modelHero.getComponent(ModelBox).show(card.panelModel);
    _ui.labLev0.text = `${level}级`;
    _ui.labLev1.text = `${card.Level}级`;
    _ui.labStar0.text = starsOf(form);
    _ui.labStar1.text = starsOf(card.CardID);
  }
}

/*
 * Fills one row of the card list and shows one of two buttons: use the card when some are held, or
 * find out where to get it when there are none.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';
import { ItemTpl, StrTools, SysRef } from '#game';

/** A card that shortens building: to use, or to get. */
export class HomeLandUpgradeSeepdCell extends Box<{ readonly dwBaseId: number; readonly dwCount: number }> {
  override set dataSource(card: { readonly dwBaseId: number; readonly dwCount: number }) {
    super.dataSource = card;
    // Stops here when the row is emptied; there are no fields to read then.
    if (!card) return;
    const { dwBaseId, dwCount } = card;
    const tpl = ItemTpl.queryByID(dwBaseId);
    this.nodes.ctn.dataSource = card;
    this.nodes.name.text = tpl?.name ?? '';
    this.nodes.desc.innerHTML = StrTools.formatHTML(tpl?.desc ?? '', '#5A5A5A', 20);
    this._button(this.nodes.use, dwCount > 0, () => SysRef.homeLandUpgradeSpeed.selectSpeed(dwBaseId));
    this._button(this.nodes.leave, dwCount <= 0, () => SysRef.getWayTip.openID(dwBaseId));
  }

  private _button(button: Sprite, isShown: boolean, answer: () => void): void {
    button.visible = isShown;
    // Rows get new data again and again; without this, old answers would pile up and one click
    // would act for earlier cards too.
    button.off('click', this);
    button.on('click', this, answer);
  }
}

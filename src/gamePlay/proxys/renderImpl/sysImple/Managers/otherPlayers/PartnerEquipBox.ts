/*
 * Shows a worn item or its empty place, and opens the item's tip on a tap. A place is empty when
 * there is no slot or the slot has an isNull key.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';
import type { IconGrid } from '#game';
import { TipsWrapper } from '#game';
import type { Slot } from './viewedThings';

/** Something that somebody's hero wears, or its empty place; a tap explains it. */
export class PartnerEquipBox extends Box<Slot> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._explain);
  }

  override set dataSource(slot: Slot) {
    super.dataSource = slot;
    // boxIcon is optional in the layout; where it exists, it is visible just for an empty place.
    const { boxIcon: mark, ctn: icon }: { readonly ctn: IconGrid; readonly boxIcon?: Sprite } = this.nodes;
    icon.canOperate = false;
    icon.dataSource = !slot || 'isNull' in slot ? null : slot;
    if (mark) mark.visible = !slot || 'isNull' in slot;
  }

  private _explain(): void {
    const item = this.dataSource;
    if (item && !('isNull' in item)) TipsWrapper.getMe().showTips(item);
  }
}

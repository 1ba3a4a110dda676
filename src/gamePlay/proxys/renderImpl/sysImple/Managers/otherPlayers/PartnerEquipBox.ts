import type { Sprite } from '#engine';
import { Box } from '#engine';
import type { IconGrid } from '#game';
import { neighbours } from './neighbours';
import type { Slot } from './viewedThings';

const TREASURE = 4;
const FIRST_RUNE = 66;

/** Something that somebody's hero wears, or its empty place; a tap explains it. */
export class PartnerEquipBox extends Box<Slot> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._explain);
  }

  override set dataSource(slot: Slot) {
    super.dataSource = slot;
    const { boxIcon: mark, ctn: icon }: { readonly ctn: IconGrid; readonly boxIcon?: Sprite } = this.nodes;
    icon.canOperate = false;
    icon.dataSource = !slot || 'isNull' in slot ? null : slot;
    if (mark) mark.visible = !slot || 'isNull' in slot;
  }

  private _explain(): void {
    const item = this.dataSource;
    if (!item || 'isNull' in item) return;
    const slot = item.equipInfo?.index ?? FIRST_RUNE;
    if (slot >= FIRST_RUNE) neighbours.runeTips?.open(item, null, false);
    else if (slot === TREASURE) neighbours.jewelTip?.openTips(item, false, false);
    else neighbours.equipTip.openTips(item, true, false);
  }
}

import { Box, Label, List, Picture } from '#engine';
import type { ItemEntry } from '#game';

/** What a grade, or a place of the peak, gives. */
export interface GradeGift {
  readonly name: string;
  readonly icon?: string;
  readonly items: readonly ItemEntry[];
}

export class GradeGiftCell extends Box<GradeGift> {
  override set dataSource(gift: GradeGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { icon, items, name } = gift;
    this.getChildByName('labLevName', Label)!.text = name;
    this.getChildByName('listRwd', List)!.array = [...items];
    const badge = this.getChildByName('imgBadge', Picture);
    if (badge && icon) badge.skin = `icon/${icon}`;
  }
}

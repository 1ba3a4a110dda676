import { Box } from '#engine';
import type { ItemRecord } from '#game';
import { IconGrid } from '#game';

/** Something that can be chosen, or a place where nothing is yet. */
export class OptItemCell extends Box<ItemRecord | null> {
  override set dataSource(item: ItemRecord | null) {
    super.dataSource = item;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.canOperate = false;
    icon.dataSource = item;
    const plus = this.getChildByName('imgAdd');
    if (plus) plus.visible = !item;
  }
}

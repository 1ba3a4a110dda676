import { Box } from '#engine';
import type { ItemRecord } from '#game';

/** Something that can be chosen, or a place where nothing is yet. */
export class OptItemCell extends Box<ItemRecord | null> {
  override set dataSource(item: ItemRecord | null) {
    super.dataSource = item;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = item;
    const plus = this.nodes.imgAdd;
    if (plus) plus.visible = !item;
  }
}

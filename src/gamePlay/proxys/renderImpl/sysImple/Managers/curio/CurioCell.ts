import { Box, Label } from '#engine';
import type { ItemEntry } from '#game';
import { IconGrid, ItemTpl } from '#game';

/** A curio with its name. */
export class CurioCell extends Box<ItemEntry> {
  override set dataSource(item: ItemEntry) {
    super.dataSource = item;
    if (!item) return;
    this.getChildByName('ctn', IconGrid)!.dataSource = item;
    this.getChildByName('name', Label)!.text = ItemTpl.queryByID(item.dwBaseId)?.name ?? '';
  }
}

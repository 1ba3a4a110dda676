/*
 * Draws an item in `ctn` and looks up its name by id; an id without a template gets an empty name.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { ItemTpl } from '#game';

/** A curio with its name. */
export class CurioCell extends Box<ItemEntry> {
  override set dataSource(item: ItemEntry) {
    super.dataSource = item;
    if (!item) return;
    this.nodes.ctn.dataSource = item;
    this.nodes.name.text = ItemTpl.queryByID(item.dwBaseId)?.name ?? '';
  }
}

import { Box } from '#engine';
import type { ItemRecord } from '#game';
import { JewelOwnerTpl } from './JewelOwnerTpl';

/** A treasure to choose. */
export class JewelCell extends Box<ItemRecord> {
  override set dataSource(item: ItemRecord) {
    super.dataSource = item;
    if (!item) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = item;
    const { param1: level = 0 } = item;
    const name = JewelOwnerTpl.queryByID(item.dwBaseId)?.name ?? '';
    this.nodes.labName.text = level ? `${name}+${level}` : name;
  }
}

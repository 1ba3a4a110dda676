import { Box } from '#engine';
import type { ItemEntry } from '#game';

/** Something that a box can hold, and in how many of a hundred. */
export class WeaponStoreRwdBox extends Box<ItemEntry & { readonly percentage: number }> {
  override set dataSource(entry: ItemEntry & { readonly percentage: number }) {
    super.dataSource = entry;
    if (!entry) return;
    this.nodes.ctn.dataSource = { dwBaseId: entry.dwBaseId, dwCount: entry.dwCount };
    this.nodes.labRate.text = `${entry.percentage}%`;
  }
}

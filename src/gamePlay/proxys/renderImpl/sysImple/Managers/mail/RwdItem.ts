import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { QueryTools } from '#game';

/** Something that comes with a mail; a tick lies on what was taken. */
export class RwdItem extends Box<ItemEntry & { readonly got: boolean }> {
  override set dataSource(item: ItemEntry & { readonly got: boolean }) {
    super.dataSource = item;
    const { dwBaseId, dwCount, got } = item;
    const icon = this.nodes.ctn;
    icon.dataSource = QueryTools.readItemTemplate({ dwBaseId, dwCount });
    icon.gray = got;
    this.nodes.got.visible = got;
  }
}

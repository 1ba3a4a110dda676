import { Box } from '#engine';

/** Something that a building may find, once it is high enough. */
export class HomeLandFindCell extends Box<{ readonly item: number; readonly isReached: boolean }> {
  override set dataSource(find: { readonly item: number; readonly isReached: boolean }) {
    super.dataSource = find;
    if (!find) return;
    this.nodes.item.dataSource = { dwBaseId: find.item, dwCount: 1 };
    this.gray = !find.isReached;
  }
}

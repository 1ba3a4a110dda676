import { Box } from '#engine';
import type { GridEntry } from '#game';
import { ItemTpl, ResUrls, StrTools } from '#game';

/** How much of something a minute brings, such as "×30". */
export class YieldCell extends Box<GridEntry> {
  override set dataSource(item: GridEntry) {
    super.dataSource = item;
    if (!item) return;
    const icon = ItemTpl.queryByID(item.dwBaseId)?.icon;
    this.nodes.icon.skin = (icon && ResUrls.getMe().getFullResUrl('icon', `${icon}.png`)) || '';
    this.nodes.num.text = this.wordsFor(item.dwCount);
  }

  protected wordsFor(count: number): string {
    return StrTools.getLocalText(1536 /* ×&0& */, [count]);
  }
}

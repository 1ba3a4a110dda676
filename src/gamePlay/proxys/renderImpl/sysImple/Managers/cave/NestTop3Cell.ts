import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools } from '#game';

/** One of the three who have hurt a beast most. */
export class NestTop3Cell extends RankTop3Cell<TopEntry & { readonly dmg?: number }> {
  protected override render(entry: TopEntry & { readonly dmg?: number }): void {
    super.render(entry);
    this.nodes.point.text = entry.dmg ? StrTools.getCurrencyStr(entry.dmg) : '';
  }
}

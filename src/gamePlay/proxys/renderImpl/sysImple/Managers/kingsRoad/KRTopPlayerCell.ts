import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools, Texts } from '#game';

/** One of the first three of a season, with the power of their line-up. */
export class KRTopPlayerCell extends RankTop3Cell<TopEntry & { readonly power?: number }> {
  protected override render(entry: TopEntry & { readonly power?: number }): void {
    super.render(entry);
    const { power } = entry;
    this.write('point', power ? StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(power)]) : '');
  }
}

import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools } from '#game';

const POWER = 1495; // 战力：&0&

/** One of the first three of a season, with the power of their line-up. */
export class KRTopPlayerCell extends RankTop3Cell<TopEntry & { readonly power?: number }> {
  protected override render(entry: TopEntry & { readonly power?: number }): void {
    super.render(entry);
    const { power } = entry;
    this.write('point', power ? StrTools.getLocalText(POWER, [StrTools.getCurrencyStr(power)]) : '');
  }
}

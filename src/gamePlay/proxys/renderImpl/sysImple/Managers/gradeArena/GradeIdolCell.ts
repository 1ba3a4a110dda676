import type { TopEntry } from '#game';
import { RankTop3Cell } from '#game';

/** One of the first three of a peak: a few words stand in place of points. */
export class GradeIdolCell extends RankTop3Cell<TopEntry & { readonly words?: string }> {
  protected override render(entry: TopEntry & { readonly words?: string }): void {
    super.render(entry);
    this.write('point', entry.words ?? '');
  }
}

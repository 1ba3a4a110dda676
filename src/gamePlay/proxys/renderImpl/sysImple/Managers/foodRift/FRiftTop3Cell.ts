/*
 * Draws a podium place that stays visible even without a player, with a floor in place of the
 * points.
 */
import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools, Texts } from '#game';

const EMPTY: TopEntry = { name: '' };

/** One of the three who have come furthest; the plinth stays when nobody has. */
export class FRiftTop3Cell extends RankTop3Cell {
  protected override onAwake(): void {
    super.onAwake();
    this.tellWho();
  }

  override get dataSource(): TopEntry | null {
    return super.dataSource;
  }
  override set dataSource(top: TopEntry | null) {
    super.dataSource = top;
    // Set after the base setter has run, so that its handling of null can't leave the place
    // hidden.
    this.visible = true;
    if (!top) this.render({ ...EMPTY, name: StrTools.getLocalText(Texts.NOBODY_YET) });
  }

  protected override render(top: TopEntry): void {
    super.render(top);
    // A playVal of 0 or none gives an empty text, as for the entry that stands for nobody.
    this.write('point', top.playVal ? StrTools.getLocalText(Texts.FLOOR, [top.playVal]) : '');
  }
}

import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools, Texts } from '#game';

/** One of the three who have hurt a boss most; an empty place waits for somebody. */
export class GuildTop3Box extends RankTop3Cell<TopEntry & { readonly damage: number }> {
  protected override onAwake(): void {
    super.onAwake();
    this.tellWho();
  }

  protected override render(entry: TopEntry & { readonly damage: number }): void {
    super.render({ ...entry, name: entry.name || StrTools.getLocalText(Texts.NOBODY_YET) });
    this.nodes.model.visible = !!entry.bodyId;
    this.nodes.point.text = entry.damage ? StrTools.getCurrencyStr(entry.damage) : '';
  }
}

import type { TopEntry } from '#game';
import { ItemTool, RankTop3Cell, StrTools, Texts } from '#game';

/** One of the first three, on a tower that shows what the place wins. */
interface RaceTop extends TopEntry {
  readonly value: string;
  readonly prizes: string;
  /** A picture of what is counted. */
  readonly beside: string;
}

/** So many gifts of the first one are large. */
const BEST = 2;

/** A place that nobody holds keeps its tower and its gifts. */
export class YBPayRankTopBox extends RankTop3Cell<RaceTop> {
  protected override render(top: RaceTop): void {
    super.render(top);
    const { beside, listMore, listPrize } = this.nodes;
    this.write('name', top.name || StrTools.getLocalText(Texts.NOBODY_YET));
    this.write('point', top.value);
    const gifts = ItemTool.splitAsItems(top.prizes);
    listPrize.array = listMore ? gifts.slice(0, BEST) : gifts;
    if (listMore) listMore.array = gifts.slice(BEST);
    beside.skin = top.beside;
    beside.visible = !!top.name;
  }
}

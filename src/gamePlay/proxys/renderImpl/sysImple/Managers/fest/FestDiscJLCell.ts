/*
 * Shows one tier of the prize choice: a heading with the number chosen, and a grid of candidates.
 * The marks and the count are read from the open `FestDiscJLManager`, which assigns the tiers anew
 * after each change.
 */
import { Box } from '#engine';
import { QueryTools, StrTools } from '#game';
import { Tier } from './discRing';
import type { Candidate } from './FestDiscJLManager';
import { FestDiscJLManager } from './FestDiscJLManager';
import type { FestDiscTpl } from './FestDiscTpl';

const headings: Readonly<Record<number, number>> = {
  [Tier.BIG]: 2486, // 大奖：&0&/1
  [Tier.SECOND]: 2504, // 二等奖：&0&
  [Tier.NORMAL]: 2505, // 普通奖：&0&
};
const COLUMNS = 5;
const ROW = 92;
const GAP = 10;
const FOOT = 20;

interface Offer {
  readonly tpl: FestDiscTpl;
  readonly item: readonly Candidate[];
  readonly type: number;
}

/** A tier of prizes to choose from, as high as they take. */
export class FestDiscJLCell extends Box<Offer> {
  override set dataSource(offer: Offer) {
    super.dataSource = offer;
    if (!offer) return;
    const { item, tpl, type } = offer;
    const list = this.nodes.listItems;
    const rows = Math.ceil(item.length / COLUMNS);
    // There is one gap fewer than rows: 12 candidates make 3 rows, so 92 * 3 + 10 * 2 = 296.
    list.height = ROW * rows + GAP * (rows - 1);
    const panel = FestDiscJLManager.getMe();
    list.array = item.map((candidate) => ({
      candidate,
      item: QueryTools.readItemTemplate({ dwBaseId: candidate.id, dwCount: candidate.count }),
      isChosen: panel.isPicked(candidate),
    }));
    // The cell grows with its list, so tiers of different lengths don't run into each other.
    this.height = list.y + list.height + FOOT;
    const count = panel.countOf(type);
    // Only one tier has its number in its words.
    const rest = type === Tier.BIG ? '' : `/${tpl.itemNum}`;
    this.nodes.htmlName.innerHTML = StrTools.formatHTML(StrTools.getLocalText(headings[type], [`${count}${rest}`]));
  }
}

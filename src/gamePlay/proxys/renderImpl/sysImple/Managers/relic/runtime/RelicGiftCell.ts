import { Box } from '#engine';
import { StrTools } from '#game';

/** What a level of a relic's art adds. */
interface RelicGift {
  readonly level: number;
  readonly desc: string;
  readonly isReached: boolean;
}

const LEVEL = 2098; // &0&级：
const REACHED = '#ffffff';
const AHEAD = '#878787';

export class RelicGiftCell extends Box<RelicGift> {
  override set dataSource(gift: RelicGift | null) {
    super.dataSource = gift;
    if (!gift) return;
    const color = gift.isReached ? REACHED : AHEAD;
    const level = this.nodes.labLev;
    level.text = StrTools.getLocalText(LEVEL, [gift.level]);
    level.color = color;
    this.nodes.dot.gray = !gift.isReached;
    const text = StrTools.formatHTML(gift.desc, color, 22);
    this.nodes.desc.innerHTML = gift.isReached ? text : StrTools.replaceAllColors(text, AHEAD);
  }
}

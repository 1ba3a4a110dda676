import { Box } from '#engine';
import { CoinIcon } from '#game';

/** Rich texts with an icon between them, each only if given. */
export interface TipLine {
  readonly html?: string;
  /** An item or currency. */
  readonly resID?: number;
  readonly otherHtml?: string;
}

const GAP = 8;

/** A line of the homeland's tips. */
export class HomeLandTipsLine extends Box<TipLine> {
  override set dataSource(line: TipLine) {
    super.dataSource = line;
    if (!line) return;
    const { html = '', otherHtml = '', resID = 0 } = line;
    const { html: first, otherHtml: second } = this.nodes;
    const icon = this.nodes.icon;
    first.innerHTML = html;
    second.innerHTML = otherHtml;
    first.visible = !!html;
    second.visible = !!otherHtml;
    icon.visible = !!resID;
    if (resID) icon.getComponent(CoinIcon).showID(resID);
    icon.x = html ? first.x + first.textWidth + GAP : first.x;
    second.x = resID ? icon.x + icon.width + GAP : icon.x;
  }
}

import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType, StrTools } from '#game';

const UNKNOWN = 894; // 未知属性

/** An attribute that a deputy gives; an empty one when it gives none. */
export class CardFukushoAttr extends Box<Partial<AttrPair>> {
  override set dataSource(attr: Partial<AttrPair>) {
    super.dataSource = attr;
    if (!attr) return;
    const { type, value } = attr;
    const isKnown = type !== undefined && value !== undefined;
    this.nodes.labName.text = isKnown ? `${AttrType.toName(type, false)}:` : StrTools.getLocalText(UNKNOWN);
    this.nodes.labAttr.text = isKnown ? AttrType.toStr(type, value) : '';
  }
}

import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType } from '#game';

export interface RelicAttr extends AttrPair {
  /** "+120": what the relic inside adds. */
  readonly labSub: string;
}

const GAP = 10;

/** An attribute of a relic and what the one inside adds, from the left in the first column, to the right in the second. */
export class RelicAttrCell extends Box<RelicAttr> {
  override set dataSource(attr: RelicAttr | null) {
    super.dataSource = attr;
    if (!attr) return;
    const { labAttr: value, labName: name, labSub: sub } = this.nodes;
    name.text = AttrType.toName(attr.type, false);
    value.text = AttrType.toStr(attr.type, attr.value);
    sub.text = attr.labSub;
    const width = name.shownWidth + value.shownWidth + GAP + (attr.labSub ? sub.shownWidth + GAP : 0);
    name.x = this.x > 0 ? this.width - width : 0;
    value.x = name.x + name.shownWidth + GAP;
    sub.x = value.x + value.shownWidth + GAP;
  }
}

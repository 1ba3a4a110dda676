import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType } from '#game';

export interface StarMapAttr extends AttrPair {
  /** What the next step adds. */
  readonly nextVal: number;
  readonly isMaxLv: boolean;
  /** The step opens a box. */
  readonly isCurrGezi: boolean;
}

/** An attribute of a star map, and what the next step adds. */
export class StarMapAttrCell extends Box<StarMapAttr> {
  override set dataSource(attr: StarMapAttr | null) {
    super.dataSource = attr;
    if (!attr) return;
    const { isMaxLv, nextVal, type, value } = attr;
    this.nodes.labName.text = AttrType.toName(type);
    this.nodes.labAttr.text = AttrType.toStr(type, value);
    this.nodes.labMore.text = isMaxLv || !nextVal ? '' : `+${AttrType.toStr(type, nextVal)}`;
  }
}

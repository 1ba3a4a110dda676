import { Box } from '#engine';
import { AttrType, setTexts } from '#game';

interface Growing {
  readonly type: number;
  readonly value: number;
  /** Of the next level; null at the highest. */
  readonly next: number | null;
}

/** An attribute now, and with the next step. */
export class BuffAttrCell extends Box<Growing> {
  override set dataSource(attr: Growing) {
    super.dataSource = attr;
    if (!attr) return;
    const { next, type, value } = attr;
    const texts = {
      labName: AttrType.toName(type),
      labAttr: AttrType.toStr(type, value),
      labNext: next === null ? '' : AttrType.toStr(type, next),
    };
    setTexts(this.nodes, texts);
    this.nodes.arrow.visible = next !== null;
  }
}

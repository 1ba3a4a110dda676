import type { Label, Picture } from '#engine';
import { Box } from '#engine';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';

interface GrowingAttr {
  readonly type: number;
  readonly value: number;
  /** What it will be at the next level; -1 when there is none. */
  readonly nextValue?: number;
  /** What the next level adds; -1 is nothing, "???" not known yet. */
  readonly nextvalue?: number | '???';
}

/** An attribute, and what the next level adds. */
export class AttrCellB extends Box<GrowingAttr> {
  override set dataSource(attr: GrowingAttr) {
    super.dataSource = attr;
    if (!attr) return;
    const { type, value } = attr;
    this.nodes.labName.text = AttrType.toName(type);
    this.nodes.labAttr.text = AttrType.toStr(type, value);
    const { imgIcon }: { readonly labName: Label; readonly imgIcon?: Picture } = this.nodes;
    if (imgIcon?.visible) imgIcon.skin = AttrType.getSimbolRes(type);
    const more = this.nodes.labAddAttr;
    if (!more) return;
    // What stays the same adds nothing.
    more.visible = attr.nextValue !== -1 && attr.nextvalue !== -1 && attr.nextValue !== value;
    more.text = addition(attr);
  }
}

function addition({ type, value, nextValue, nextvalue }: GrowingAttr): string {
  if (nextValue === -1) return '';
  if (nextvalue === '???') return nextvalue;
  if (nextValue !== undefined) return `+${AttrType.toStr(type, nextValue - value)}`;
  return nextvalue === undefined ? '' : AttrType.toStr(type, nextvalue);
}

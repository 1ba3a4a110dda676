/*
 * Shows one attribute's name and formatted value whenever data is assigned; empty data returns
 * early and leaves the former texts in place.
 */
import { Box } from '#engine';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';

/** An attribute. */
export class AttrCell extends Box<AttrPair> {
  override set dataSource(attr: AttrPair) {
    super.dataSource = attr;
    if (!attr) return;
    this.nodes.labName.text = AttrType.toName(attr.type);
    this.nodes.labAttr.text = AttrType.toStr(attr.type, attr.value);
  }
}

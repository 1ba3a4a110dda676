import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { AttrCell } from '../attr/AttrCell';

/** An attribute whose value begins at the cell's right edge. */
export class HeroAttrCell extends AttrCell {
  override set dataSource(attr: AttrPair) {
    super.dataSource = attr;
    this.nodes.labAttr.x = this.width;
  }
}

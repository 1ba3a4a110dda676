import type { RmbTpl } from '../economy/RmbTpl';
import { PackCell } from './PackCell';

/** Between the edges of the card. */
const ROOM = 296;

/** A paid pack on a card: its things stand in the middle, smaller if there are many. */
export class PackCard extends PackCell {
  override set dataSource(pack: { readonly tpl: RmbTpl }) {
    super.dataSource = pack;
    if (!pack) return;
    const list = this.nodes.listItem;
    list.width = list.array.length * list.cellWidth - list.spaceX;
    list.scaleX = list.scaleY = Math.min(1, ROOM / list.width);
  }
}

import { Box } from '#engine';
import { UITools } from '#game';
import type { AttrLine } from './ZhenfaAttrCell';

export interface PlaceAttrs {
  readonly pos: number;
  readonly attr: readonly AttrLine[];
}

/** What a battle array gives at one place of the line-up. */
export class ZhenfaPosBox extends Box<PlaceAttrs> {
  override set dataSource(place: PlaceAttrs | null) {
    super.dataSource = place;
    if (!place) return;
    UITools.showViewSwitcherByName(this.nodes.boxPos, place.pos);
    this.nodes.listAttr.array = place.attr;
  }
}

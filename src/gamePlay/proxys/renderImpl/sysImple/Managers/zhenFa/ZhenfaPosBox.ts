import { Box, List } from '#engine';
import { UITools } from '#game';
import type { AttrLine, ZhenfaAttrCell } from './ZhenfaAttrCell';

export interface PlaceAttrs {
  readonly pos: number;
  readonly attr: readonly AttrLine[];
}

/** What a battle array gives at one place of the line-up. */
export class ZhenfaPosBox extends Box<PlaceAttrs> {
  override set dataSource(place: PlaceAttrs | null) {
    super.dataSource = place;
    if (!place) return;
    UITools.showViewSwitcherByName(this.getChildByName('boxPos'), place.pos);
    this.getChildByName('listAttr', List<ZhenfaAttrCell>)!.array = place.attr;
  }
}

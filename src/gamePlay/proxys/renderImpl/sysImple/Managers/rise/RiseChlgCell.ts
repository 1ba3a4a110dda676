import { Box } from '#engine';
import type { AnyCard } from '#game';

/** A place of either side before a tribulation. */
export interface RisePlace {
  readonly card: AnyCard | null;
  /** A friend can still come here. */
  readonly add: boolean;
}

export class RiseChlgCell extends Box<RisePlace> {
  override set dataSource(place: RisePlace) {
    super.dataSource = place;
    if (!place) return;
    const { add, card } = place;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.visible = card !== null;
    if (card) icon.dataSource = { dwBaseId: 0, dwCount: 1, card };
    this.nodes.imgAdd.visible = add;
  }
}

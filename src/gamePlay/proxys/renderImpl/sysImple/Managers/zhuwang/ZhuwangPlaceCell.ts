import type { AnyCard } from '#game';
import { CardGrid } from '#game';

interface Place {
  readonly card: AnyCard | null;
  /** The next tap moves who stands here. */
  readonly isHeld: boolean;
  /** 0 to 5, the front first. */
  readonly pos: number;
}

/** A place of a team. */
export class ZhuwangPlaceCell extends CardGrid<Place> {
  protected override cardOf(place: Place): AnyCard | null {
    return place?.card ?? null;
  }

  override set dataSource(place: Place) {
    super.dataSource = place;
    if (!place) return;
    this.showMark('held', place.isHeld);
    this.nodes.labPlace.text = place.card ? '' : place.pos < 3 ? '前排' : '后排';
  }
}

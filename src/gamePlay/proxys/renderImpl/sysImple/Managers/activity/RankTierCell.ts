import type { Holds, Label, Picture } from '#engine';
import { Box } from '#engine';
import { ItemTool } from '../item/ItemTool';
import type { RankTier } from './RankTier';

/** Medals of the first places. */
export const medalOf = (place: number): string => (place >= 1 && place <= 3 ? `ui/kit/rank-${place}.png` : '');

type RankCell = Holds<{ readonly imgRank: Picture; readonly labRank: Label }>;

/** Shows the places from the first to the last: one of the best three by its medal. */
function showPlaces({ nodes }: RankCell, first: number, last: number): void {
  const medal = first === last ? medalOf(first) : '';
  nodes.imgRank.skin = medal;
  nodes.labRank.text = medal ? '' : first === last ? `${first}` : `${first}-${last}`;
}

/** What some places of a ranking get. */
export class RankTierCell extends Box<RankTier> {
  override set dataSource(tier: RankTier) {
    super.dataSource = tier;
    if (!tier) return;
    showPlaces(this, tier.first, tier.last);
    this.nodes.imgMine.visible = this.nodes.labMine.visible = !!tier.isMine;
    this.nodes.listItem.array = ItemTool.splitAsItems(tier.rwds);
  }
}

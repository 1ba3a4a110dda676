/*
 * Shows the span of places that share a reward, the reward's items, and a mark if the player is
 * among them.
 */
import { Box } from '#engine';
import { ItemTool } from '../item/ItemTool';
import type { RankTier } from './RankTier';
import { showPlace } from './showPlace';

/** What some places of a ranking get. */
export class RankTierCell extends Box<RankTier> {
  override set dataSource(tier: RankTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { first, last } = tier;
    // Places 4 to 10 give the text 4-10 with place 0; a span of one passes its real place.
    if (first === last) showPlace(this, first);
    else showPlace(this, 0, `${first}-${last}`);
    this.nodes.imgMine.visible = this.nodes.labMine.visible = !!tier.isMine;
    this.nodes.listItem.array = ItemTool.splitAsItems(tier.rwds);
  }
}

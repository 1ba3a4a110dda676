import { Box, Label, List, Picture } from '#engine';
import { ItemTool } from '../item/ItemTool';
import type { RankTier } from './RankTier';

/** Medals of the first places. */
export const medalOf = (place: number): string => (place >= 1 && place <= 3 ? `ui/kit/rank-${place}.png` : '');

/** What some places of a ranking get. */
export class RankTierCell extends Box<RankTier> {
  override set dataSource(tier: RankTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { first, last, rwds } = tier;
    const medal = first === last ? medalOf(first) : '';
    this.getChildByName('imgRank', Picture)!.skin = medal;
    this.getChildByName('labRank', Label)!.text = medal ? '' : first === last ? `${first}` : `${first}-${last}`;
    this.getChildByName('listItem', List)!.array = ItemTool.splitAsItems(rwds);
  }
}

import { Box } from '#engine';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { showPlaces } from '../activity/RankTierCell';

export interface BossTier {
  readonly first: number;
  readonly last: number;
  readonly rwds: readonly ItemEntry[];
}

/** Rows of the last places that they are for, with the first ones. */
export const bossTiersOf = (
  rows: readonly { readonly rank: number; readonly rwds: readonly ItemEntry[] }[],
): BossTier[] => rows.map(({ rank, rwds }, i) => ({ first: (rows[i - 1]?.rank ?? 0) + 1, last: rank, rwds }));

/** What some places get. */
export class BossTierRow extends Box<BossTier> {
  override set dataSource(tier: BossTier) {
    super.dataSource = tier;
    if (!tier) return;
    showPlaces(this, tier.first, tier.last);
    this.nodes.listItem.array = tier.rwds.map((item) => ({ item }));
  }
}

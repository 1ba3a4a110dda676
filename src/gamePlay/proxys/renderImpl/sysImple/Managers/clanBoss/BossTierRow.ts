/*
 * Draws one tier of a boss's rewards, with a medal, a place or a span of places.
 */
import { Box, Label, List, Picture } from '#engine';
import type { ItemEntry } from '#game';
import { medalOf } from '#game';

interface Tier {
  readonly first: number;
  readonly last: number;
  readonly rwds: readonly ItemEntry[];
}

/** What some places get. */
export class BossTierRow extends Box<Tier> {
  override set dataSource(tier: Tier) {
    super.dataSource = tier;
    if (!tier) return;
    const { first, last, rwds } = tier;
    // Tier 4 to 10 has no medal and reads "4-10"; a single place without a medal shows its number.
    const medal = first === last ? medalOf(first) : '';
    this.getChildByName('imgRank', Picture)!.skin = medal;
    this.getChildByName('labRank', Label)!.text = medal ? '' : first === last ? `${first}` : `${first}-${last}`;
    this.getChildByName('listItem', List)!.array = rwds.map((item) => ({ item }));
  }
}

import { Box } from '#engine';
import type { LuckGodTier } from './LuckGod';
import { filledPart } from './luckGodRules';

/** A reward of the fortune god, on a track that fills from one to the next. */
export class LuckGodListItem extends Box<LuckGodTier> {
  override set dataSource(tier: LuckGodTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { can, cost, costyb, got, id, lastCost, nextCost, rwd } = tier;
    // Each draws the track from the middle between its neighbours and itself.
    this._fill('imgUp', lastCost > 0, filledPart(costyb, (lastCost + cost) / 2, cost));
    this._fill('imgDown', nextCost > 0, filledPart(costyb, cost, (cost + nextCost) / 2));
    this.nodes.imgAv.visible = can;
    this.nodes.labPro.text = `${cost}`;
    const rewards = rwd.map((item) => ({ ...item, itemId: id, hasGet: got, can, lock: !can }));
    this.nodes.listCost.array = rewards;
  }

  private _fill(half: 'imgUp' | 'imgDown', isThere: boolean, part: number): void {
    const bar = this.nodes[`${half}Prog`];
    this.nodes[`${half}Bg`].visible = bar.visible = isThere;
    bar.scaleY = part;
  }
}

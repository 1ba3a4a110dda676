import { Box } from '#engine';
import { UITools } from '#game';
import type { FarmSeedTpl } from './FarmSeedTpl';

/** The seed that a panel is about, as it is now. */
export class SeedCell1 extends Box<FarmSeedTpl> {
  override set dataSource(seed: FarmSeedTpl) {
    super.dataSource = seed;
    if (!seed) return;
    this.nodes.icon.resID = seed.icon;
    UITools.showViewSwitcherByName(this.nodes.boxCtn, seed.quality - 1);
  }
}

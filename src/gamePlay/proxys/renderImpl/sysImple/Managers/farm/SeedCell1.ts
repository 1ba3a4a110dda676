import { Box } from '#engine';
import { EditorImg, UITools } from '#game';
import type { FarmSeedTpl } from './FarmSeedTpl';

/** The seed that a panel is about, as it is now. */
export class SeedCell1 extends Box<FarmSeedTpl> {
  override set dataSource(seed: FarmSeedTpl) {
    super.dataSource = seed;
    if (!seed) return;
    this.getChildByName('icon', EditorImg)!.resID = seed.icon;
    UITools.showViewSwitcherByName(this.getChildByName('boxCtn'), seed.quality - 1);
  }
}

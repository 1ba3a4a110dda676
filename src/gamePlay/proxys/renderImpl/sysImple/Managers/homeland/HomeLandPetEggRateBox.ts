import { Box, List } from '#engine';
import { UITools } from '#game';
import type { HomeLandPetEggTpl } from './HomeLandPetEggTpl';

/** An egg, and what may be in it. */
export class HomeLandPetEggRateBox extends Box<HomeLandPetEggTpl> {
  override set dataSource(tpl: HomeLandPetEggTpl) {
    super.dataSource = tpl;
    if (!tpl) return;
    UITools.showViewSwitcherByName(this.getChildByName('boxName')!, `${tpl.quality}`);
    this.getChildByName('listRwd', List)!.array = [...tpl.showProbability];
  }
}

import { Box } from '#engine';
import { drawnPrizes, UITools } from '#game';
import type { HomeLandPetEggTpl } from './HomeLandPetEggTpl';

const FOOT = 10;

/** An egg and what may be in it, as high as that is. */
export class HomeLandPetEggRateBox extends Box<HomeLandPetEggTpl> {
  override set dataSource(tpl: HomeLandPetEggTpl) {
    super.dataSource = tpl;
    if (!tpl) return;
    UITools.showViewSwitcherByName(this.nodes.boxName, `${tpl.quality}`);
    const list = this.nodes.listRwd;
    list.array = drawnPrizes(tpl.showProbability);
    list.height = Math.ceil(tpl.showProbability.length / list.repeatX) * list.cellHeight - list.spaceY;
    this.height = list.y + list.height + FOOT;
  }
}

/*
 * Shows the chances of each egg quality at the nest's present level. They are worked out anew at
 * each opening and kept in `_info`, from which renderInfo fills the list.
 */
import { TipsBase } from '#game';
import { jiayuan6UI } from '#views';
import { eggChancesOf } from './eggChances';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandBuildType } from './HomeLandBuildType';
import type { EggChance } from './HomeLandPetEggOutputBox';
import { HomeLandTools } from './HomeLandTools';

/** How often the nest lays which eggs. */
export class HomeLandPetEggOutput extends TipsBase<jiayuan6UI, readonly EggChance[]> {
  constructor() {
    super(jiayuan6UI);
  }

  override openMe(): boolean {
    // Must come before the window opens, as renderInfo draws from it.
    this._info = this.getShowArr();
    return super.openMe();
  }

  getShowArr(): EggChance[] {
    const type = HomeLandBuildType.DANGHUNSHAN;
    // A nest not known yet is shown as level 1; without a row the list is empty.
    const row = HomeLandBuildTpl.queryBy(type, HomeLandTools.getBuildingInfoByType(type)?.level ?? 1);
    return row ? eggChancesOf(row) : [];
  }

  protected override renderInfo(): void {
    this._ui.listRate.array = [...this._info];
    this.fit(this._ui.listRate);
  }
}

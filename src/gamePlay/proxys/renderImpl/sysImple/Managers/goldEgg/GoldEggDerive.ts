import type { ActFrameManager } from '#game';
import { ActivityType, canClaim, StockedGoals } from '#game';
import { jindan3UI } from '#views';
import { GoldEggType } from './GoldEggType';

/** What earns hammers. */
export class GoldEggDerive extends StockedGoals<jindan3UI> {
  constructor(master: ActFrameManager) {
    super(ActivityType.GOLDEGG, GoldEggType.GOLDEGG_TASK, master, jindan3UI);
  }

  /** Something can be claimed. Before it was opened, the server alone knows. */
  get red(): boolean {
    return this._info ? this.goals.some(canClaim) : this.Master.getSubTip(this.MAIN_TYPE, this.SUB_TYPE);
  }
}

import type { View } from '#engine';
import { canClaim, claimPlace } from '#src/game/orv/render/sysTools/utils/claims';
import { shengxingyouliUI } from '#views';
import { ReChargeData } from '../economy/ReChargeData';
import type { ActFrameManager } from './ActFrameManager';
import { ActivityImpl } from './ActivityImpl';
import type { ActivitySubTpl } from './ActivitySubTpl';
import type { Goal } from './Goal';

/** The deed that counts what was paid. */
const RECHARGED = 'recharged';

export type GoalView = View & { readonly listRwd: { array: readonly Goal[] } };

/** An event with a list of goals. All that it shows stands in its rows; subclasses say what is special about theirs. */
export class GoalTab<V extends GoalView = shengxingyouliUI> extends ActivityImpl<V> {
  constructor(type: number, subType: number, master: ActFrameManager, uiClass: new () => View = shengxingyouliUI) {
    super(type, subType, master, uiClass as new () => V);
  }

  get goals(): readonly Goal[] {
    return this._subTpls
      .map((row) => this.goalOf(row))
      .sort((a, b) => this.placeOf(a) - this.placeOf(b) || a.tpl.id - b.tpl.id);
  }

  protected goalOf(tpl: ActivitySubTpl): Goal {
    const { limitCnt, param1: need, subID } = tpl;
    this.logError(subID, 'GoalTab');
    const times = this.getSubInfo(subID)?.nAwardedTime ?? 0;
    const hasGet = limitCnt > 1 ? times >= limitCnt : this.isGot(subID);
    // One that can be reached again begins anew after each claim.
    const count = limitCnt > 1 && !hasGet ? this.getOavalue(subID) - times * need : this.getOavalue(subID);
    // Payments are counted in jade, and goals speak of money.
    const unit = tpl.param4Desc === RECHARGED ? ReChargeData.PfYBRate : 1;
    return { tpl, need: need / unit, count: count / unit, canGet: this.isCanGet(subID), hasGet };
  }

  /** Goals with a lower number stand higher: what can be claimed, what is still to do, what is done. */
  protected placeOf(goal: Goal): number {
    return claimPlace(goal);
  }

  protected override renderPanel(): void {
    this._ui.listRwd.array = this.goals;
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.goals.some(canClaim));
  }
}

/*
 * Shows a list of goals handed over by a tab, sorted by what is claimed and reached. `showRwds`
 * stores the goals and their tab first, then redraws an open panel or opens a closed one, which
 * draws in `afterOpen`. It must run before any drawing, as `_render` relies on the tab being set.
 */
import { ManagerBase, UIStage, UITools } from '#game';
import { huodongzi4UI } from '#views';
import type { SummonGoal } from './FestSummonCell';
import { goalOrder } from './goalOrder';

/** All gifts for ringing the bell. */
export class FestSmRwdPanel extends ManagerBase<huodongzi4UI> {
  private _goals: readonly SummonGoal[] = [];
  /** The tab that they belong to. */
  private _targetMan: SummonGoal['man'] | null = null;

  constructor() {
    super(huodongzi4UI);
  }

  showRwds(goals: readonly SummonGoal[], target: SummonGoal['man']): void {
    this._goals = goals;
    this._targetMan = target;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.lisgRwd, this._ui.imgTipDown);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const target = this._targetMan!;
    const placed = this._goals.map((goal) => ({
      goal,
      subID: goal.tpl.subID,
      isClaimed: target.rwdGot(goal.tpl.subID),
      isReached: target.smNum >= goal.tpl.param1,
    }));
    // The flags exist only for `goalOrder`; they are dropped again so that the cells get plain
    // goals.
    this._ui.lisgRwd.array = placed.sort(goalOrder).map(({ goal }) => goal);
  }
}

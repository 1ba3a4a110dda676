import { canClaim, GoalTab } from '#game';

/** What earns notes. */
export class QianChouTaskManager extends GoalTab {
  get taskTip(): boolean {
    return this.goals.some(canClaim);
  }
}

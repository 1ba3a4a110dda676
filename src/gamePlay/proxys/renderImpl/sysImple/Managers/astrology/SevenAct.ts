import { canClaim, GoalTab } from '#game';

/** A gift for each day on which the player comes. */
export class SevenAct extends GoalTab {
  get Tip1(): boolean {
    return this.goals.some(canClaim);
  }
}

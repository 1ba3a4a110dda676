import type { Goal } from '#game';
import { ActivityType, GoalTab, SysRef } from '#game';
import { claimableFirst } from './claimableFirst';

/** Goals of a score: what can be claimed comes first. */
export abstract class ScoreTab extends GoalTab {
  constructor(subType: number) {
    super(ActivityType.LIMIT, subType, SysRef.limitManager);
  }

  protected override placeOf(goal: Goal): number {
    return claimableFirst(goal);
  }
}

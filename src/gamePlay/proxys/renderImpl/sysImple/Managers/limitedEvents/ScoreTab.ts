import type { Goal } from '#game';
import { ActivityType, GoalTab, SysRef } from '#game';

/** Goals of a score: what can be claimed comes first. */
export abstract class ScoreTab extends GoalTab {
  constructor(subType: number) {
    super(ActivityType.LIMIT, subType, SysRef.limitManager);
  }

  protected override placeOf({ canGet, hasGet }: Goal): number {
    return canGet && !hasGet ? 0 : hasGet ? 2 : 1;
  }
}

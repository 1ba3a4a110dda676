import type { DrawTarget } from '#game';

/** A gift on a track of gifts for many draws, with its neighbours. */
export interface TrackGoal {
  readonly goal: DrawTarget;
  readonly preTpl?: Pick<DrawTarget, 'count'>;
  readonly nextTpl?: Pick<DrawTarget, 'count'>;
  readonly currCnt: number;
}

/** How much is filled of the halves above and below a gift: the track between two is split at its middle. Null where it ends. */
export function halvesOf({ currCnt, goal, nextTpl, preTpl }: TrackGoal): readonly [number | null, number | null] {
  const filled = (from: number, length: number): number => Math.min(1, Math.max(0, (currCnt - from) / length));
  const above = preTpl && (goal.count - preTpl.count) / 2;
  const below = nextTpl && (nextTpl.count - goal.count) / 2;
  return [above ? filled(goal.count - above, above) : null, below ? filled(goal.count, below) : null];
}

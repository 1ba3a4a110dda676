import type { ActivitySubTpl } from './ActivitySubTpl';

/** Something to reach in an event. */
export interface Goal {
  readonly tpl: ActivitySubTpl;
  readonly count: number;
  readonly need: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  /** The one to go for now. */
  readonly isNext?: boolean;
}

/** It can be claimed now. */
export const canClaim = ({ canGet, hasGet }: Goal): boolean => canGet && !hasGet;

/** Marks the open goal of which most is done. */
export function withNext(goals: readonly Goal[]): readonly Goal[] {
  const open = goals.filter(({ canGet, hasGet, need }) => !canGet && !hasGet && need > 0);
  const share = ({ count, need }: Goal): number => count / need;
  const next = open.reduce<Goal | undefined>(
    (best, goal) => (best && share(best) >= share(goal) ? best : goal),
    undefined,
  );
  return goals.map((goal) => (goal === next ? { ...goal, isNext: true } : goal));
}

import type { Goal } from '#game';

/** The order of goals: what can be claimed, what is still to do, what is done. */
export const claimableFirst = ({ canGet, hasGet }: Goal): number => (canGet && !hasGet ? 0 : hasGet ? 2 : 1);

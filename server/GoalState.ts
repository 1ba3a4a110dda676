/** Of a goal, as the client numbers it. */
export const GoalState = { OPEN: 0, REACHED: 1, CLAIMED: 2 } as const;

/** What "2.204" tells: a task's reward is claimed, or something was shared. */
export const ClubAsk = { CLAIM: 0, SHARED: 1 } as const;

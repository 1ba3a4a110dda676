/** What "3.122" does with heroes. */
export const LockOper = { LOCK: 0, UNLOCK: 1 } as const;

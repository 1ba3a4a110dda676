/** What "28.73" asks for. */
export const GrowthGiftOper = { LOCK: 0, GETFREE: 1 } as const;

/** What gifts are for: the recharge of a day, or days with one. */
export const DayChargeType = { TODAY: 1, DAYS: 2 } as const;

/** How members come to a red packet: they buy it, earn it with what they pay, or are given it. */
export const ClanRedBagType = { YB: 1, RECHARGE: 2, WELFARE: 3 } as const;

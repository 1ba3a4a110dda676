/** What "2.210" asks for. */
export const TowerOper = { DRAW: 0, CHOOSE: 1 } as const;

/** What "2.212" asks for. */
export const PetEggOper = { OPEN: 0, CLAIM: 1 } as const;

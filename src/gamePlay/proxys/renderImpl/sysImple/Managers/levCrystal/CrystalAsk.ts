/** What "58.1" asks for. */
export const CrystalAsk = { RAISE: 0, OPEN: 1, PUT: 2, TAKE: 3, COOL: 4, BLESS: 5, COLLECT: 6 } as const;

/** What players ask of a shared realm. */
export const RealmAsk = { CONSECRATE: 0, CLEAR: 1, UNLOCK: 2, PUT: 3, TAKE: 4, COOL: 5 } as const;

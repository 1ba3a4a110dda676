/** What "16.6" asks for. */
export const ArenaQuery = { INFO: 0, RANK: 1, FIGHT: 2, DETAIL: 3, RECORDS: 4, WORSHIP: 5, BOX: 6 } as const;

/** The ticket for challenges beyond the free ones of a day. */
export const TICKET = 209002;

/** Games that the client plays alone, as the server counts their levels. */
export const SideGame = { ROADS: 1, COURTS: 2 } as const;

/** What "28.243" asks for. */
export const PetAsk = { DRAW: 0, CHOOSE: 1, QUERY: 2 } as const;

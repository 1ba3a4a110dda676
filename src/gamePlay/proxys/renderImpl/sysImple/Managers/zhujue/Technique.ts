/** What "30.11" asks for. */
export const Technique = { EXCHANGE: 0, RESET: 1, RAISE: 2 } as const;

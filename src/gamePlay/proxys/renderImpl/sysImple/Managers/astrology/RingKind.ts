/** The rings of prizes. */
export const RingKind = { INNER: 1, OUTER: 2 } as const;

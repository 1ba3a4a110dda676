/** What "3.89" asks for. */
export const GemOper = { MERGE: 1, RECAST: 2, MELT: 3, REFINE: 4, BREAK: 5 } as const;

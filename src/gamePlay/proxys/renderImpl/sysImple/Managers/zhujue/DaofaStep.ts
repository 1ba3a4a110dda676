/** What the next step of an art is, as requests name it. */
export const DaofaStep = { ACTIVATE: 1, STAGE: 2, STAR: 3 } as const;

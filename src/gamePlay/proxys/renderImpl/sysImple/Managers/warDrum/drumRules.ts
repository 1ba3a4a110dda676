/** What "3.190" asks for, and how the server answers. */
export const DrumOper = { RAISE: 1, RESET: 2 } as const;
export const DrumRet = { DONE: 0, NO_HERO: 1, TOO_FEW: 2, HIGHEST: 3, SILENT: 4, POOR: 5 } as const;

/** Global parameter: the price of a reset, in jade. */
export const RESET_PRICE = 706;

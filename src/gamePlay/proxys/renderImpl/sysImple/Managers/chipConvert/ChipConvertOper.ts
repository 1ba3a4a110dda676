/** What "28.127" asks for: an outcome, and whether it is kept. */
export const ChipConvertOper = { QUERY: 0, CONFIRM: 1, CANCEL: 2 } as const;

/** What "28.127" asks for: an outcome, and whether it is kept. */
export const ChipConvertOper = { OP_QUERY: 0, OP_CONFIRM: 1, OP_CANCEL: 2 } as const;

/** The hub's query for records. */
export const CSCmd = { REQ_REC: '31.38', RET_REC: '31.39' } as const;

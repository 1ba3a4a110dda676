/** Commands of the altar. */
export const ConferGodCmd = { MSG_INFO: '2.129', RET_OPER: '2.129', REQ_OPER: '2.130' } as const;

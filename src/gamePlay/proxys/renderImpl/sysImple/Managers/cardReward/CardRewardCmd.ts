/** Tasks of the hero pass. */
export const CardRewardCmd = { REQ_RWD: '9.60', MSG_INFO: '9.61' } as const;

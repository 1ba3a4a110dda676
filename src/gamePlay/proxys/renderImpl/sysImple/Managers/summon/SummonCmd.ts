/**
 * Message numbers for draws and what belongs to them, with a second group for free draws.
 */
export const SummonCmd = {
  REQ_SUM: '3.62',
  RET_SUM: '3.63',
  MSG_SUM: '3.64',
  INFO_AD: '3.176',
  REQ_GET_AD_RWD: '3.177',
  GET_LOOP_PRIZE: '3.81',
  MSG_OPTION_SUM: '3.221',
} as const;

export const FreeSummonCmd = {
  MSG_INFO: '3.132',
  REQ_SUMMON: '3.133',
  RET_SUMMON: '3.134',
  REQ_GET: '3.135',
  RET_GET: '3.136',
} as const;

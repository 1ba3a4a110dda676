/** Commands of the peach garden. */
export const PeachCmd = {
  REQ_CHA: '7.24',
  RET_CHA: '7.25',
  MSG_PEACH: '7.26',
  REQ_RWD: '7.27',
  RET_RWD: '7.28',
} as const;

/** Commands of the peach garden. */
export const PeachCmd = {
  REQ_CHA: '7.24',
  MSG_PEACH: '7.26',
} as const;

/** Commands of the farm. */
export const FarmCmd = {
  MSG_INFO: '2.77',
  REQ_INFO: '2.78',
  RET_INFO: '2.79',
} as const;

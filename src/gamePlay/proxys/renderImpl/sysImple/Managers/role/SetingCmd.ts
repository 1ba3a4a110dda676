/** Commands of the settings. */
export const SetingCmd = {
  REQ_CHANGE_CFG: '2.27',
  MSG_CFG: '2.27',
  REQ_RENAME: '2.55',
  RET_RENAME: '2.56',
  REQ_SUBSCRIBE: '28.177',
  RET_SUBSCRIBE: '28.177',
} as const;

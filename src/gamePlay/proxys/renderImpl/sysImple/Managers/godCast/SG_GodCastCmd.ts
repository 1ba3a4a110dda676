/** Commands of the divine pillar and of the heroes that guild mates lend for it. */
export const SG_GodCastCmd = {
  MSG_INFO: '30.16',
  REQ_OPER: '30.17',
  SUPPORT_OPER: '30.18',
  SUPPORT_INFO: '30.19',
} as const;

export const RandShopCmd = {
  MSG_INFO: '2.51',
  REQ_OPER: '2.52',
  RET_OPER: '2.53',
  OPER_REFRESH: 0,
  OPER_BUY: 1,
  /** In place of a shop's type. */
  ALL: -1,
} as const;

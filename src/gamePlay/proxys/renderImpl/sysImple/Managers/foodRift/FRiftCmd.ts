/** Messages of the god realm. */
export const FRiftCmd = {
  INFO_RIFT: '9.25',
  REQ_CHLG: '9.26',
  REQ_USE_HEAL_POT: '9.27',
  REQ_EXPEL: '9.28',
  REQ_BUY_EXPEL: '9.29',
  REQ_MERCHANT: '9.30',
  REQ_MYTH_EVENT: '9.31',
  INFO_FLOOR_RWDS: '9.32',
  REQ_GO2_NEXT_FLOOR: '9.33',
  RET_CODE: '9.34',
  RET_OPER: '9.35',
  REQ_GET_KILLING_RWD: '9.35',
} as const;

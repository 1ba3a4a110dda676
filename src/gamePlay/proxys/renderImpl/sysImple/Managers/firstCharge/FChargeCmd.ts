/** Gifts for those who pay: what the client asks, and what it is told. */
export const FChargeCmd = {
  REQ_LUX_RWD: '13.42',
  MSG_LUX_RWD: '13.43',
  REQ_DAY_RWD: '13.44',
  MSG_DAY_RWD: '50.11',
} as const;

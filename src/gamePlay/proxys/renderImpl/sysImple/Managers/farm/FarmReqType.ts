/** What a farm request asks for. */
export const FarmReqType = {
  UP_SEED: 0,
  SOW_SEED: 1,
  GET_RWD: 2,
  RESET_CD: 3,
  UP_LAND: 4,
  UP_PRE_SEED: 5,
  PRE_SEED: 6,
  CANCEL_PRE: 7,
  ALL_GET: 8,
  ALL_UP: 9,
  ALL_SOW: 10,
} as const;

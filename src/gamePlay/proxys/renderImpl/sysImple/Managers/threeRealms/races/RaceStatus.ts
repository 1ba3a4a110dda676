/** The phases of a race day. */
export const RaceStatus = {
  RS_REST: 0,
  RS_WAIT_SIGN_UP: 1,
  RS_SIGN_UP: 2,
  RS_WAIT_START: 3,
  RS_READY: 4,
  RS_RACING: 5,
  RS_END: 6,
  RS_NOTPL: 7,
} as const;

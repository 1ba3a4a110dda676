/** What "31.59" asks for. */
export const DomainOperType = {
  REQ_UP: 0,
  REQ_RWD: 1,
  REQ_CHA: 2,
  REQ_CANCEL: 3,
  REQ_ADD: 4,
  REQ_LIST: 5,
  REQ_INFO: 6,
  REQ_UI: 7,
  REQ_CROSS: 8,
  REQ_RES: 9,
} as const;

/** Kinds of records. */
export const DomainRecType = {
  /** The player has taken a cell from somebody. */
  TAKEN: 1,
  /** Somebody has taken one from the player. */
  LOST: 2,
  /** The player's heroes have sent somebody away. */
  KEPT: 3,
} as const;

/** Codes of "7.15". */
export const HuntRefusal = {
  NO_HUNTS: 1,
  TOO_DEAR: 2,
  NOTHING_YET: 3,
  BEATEN: 4,
  LEVEL: 6,
  CLOSED: 8,
  STAGE_FIRST: 11,
  CLAIMED: 12,
  NO_CARD: 13,
  CARDS_USED: 14,
  NO_HEROES: 16,
} as const;

/** Codes of what "16.63" asks for. */
export const RaceRefusal = {
  CLOSED: 1,
  TOO_HIGH: 2,
  NO_TRIES: 3,
  NO_BUYS: 4,
  TOO_POOR: 5,
  WRONG_CAMPS: 6,
  NOBODY: 7,
} as const;

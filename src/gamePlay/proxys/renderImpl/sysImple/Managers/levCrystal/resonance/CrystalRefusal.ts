/** Codes of "58.1". */
export const CrystalRefusal = {
  TOO_FEW: 1,
  BEARERS_FIRST: 2,
  NO_HERO: 3,
  BEARS: 4,
  CLOSED: 5,
  HIGHEST: 6,
  NO_DEW: 7,
} as const;

/** Results of "28.185". */
export const RealmRefusal = {
  CLOSED: 1,
  NO_HERO: 2,
  TOO_FEW: 3,
  HIGHEST: 4,
  NOT_CONSECRATED: 5,
  TAKEN: 6,
} as const;

/** Kinds of forts, from the camps at the rim to the altar in the middle. */
export const ThreeRealmsFortType = {
  FORT_TYPE_1: 1,
  FORT_TYPE_2: 2,
  FORT_TYPE_3: 3,
  /** A mine. */
  FORT_TYPE_4: 4,
  FORT_TYPE_5: 5,
} as const;

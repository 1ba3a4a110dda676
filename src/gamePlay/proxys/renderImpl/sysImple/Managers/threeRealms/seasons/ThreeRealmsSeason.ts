/** What is special in a season. */
export const ThreeRealmsSeason = {
  SEASON_NONE: -1,
  SEASON_0: 0,
  /** Home forts are stronger. */
  SEASON_1: 1,
  /** Marches are faster. */
  SEASON_2: 2,
  /** Teams carry a lamp, mist or a sword, each of which beats one of the others. */
  SEASON_3: 3,
  /** Forts without a neighbour of their guild are weak. */
  SEASON_4: 4,
  /** Teams choose a banner. */
  SEASON_5: 5,
  /** The master has orders to give. */
  SEASON_6: 6,
} as const;

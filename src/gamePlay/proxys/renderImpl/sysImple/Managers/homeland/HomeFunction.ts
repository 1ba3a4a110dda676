/** Functions that open the homeland and what belongs to it. */
export const HomeFunction = {
  PETS: 123,
  HOMELAND: 215,
  TOWER: 216,
  CONSTELLATIONS: 217,
  EGGS: 218,
} as const;

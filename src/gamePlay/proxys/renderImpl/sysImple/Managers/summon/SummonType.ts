/** Pools, as the tables and the server number them. */
export const SummonType = {
  INTEGRAL: 0,
  FRIENDSHIP: 1,
  BASE: 2,
  ADVANCE: 3,
  WISH_FIRE: 13,
  WISH_WATER: 14,
  WISH_WIND: 15,
  WISH_THUNDER: 16,
  WISH_YINYANG: 17,
  BOUND_FIRE: 18,
  BOUND_WATER: 19,
  BOUND_WIND: 20,
  BOUND_THUNDER: 21,
  BOUND_YIN: 22,
  BOUND_YANG: 23,
  FIRE_SUMMON: 44,
  WATER_SUMMON: 45,
  WIND_SUMMON: 46,
  THUNDER_SUMMON: 47,
  OPTION_SUMMON: 49,
  HUANGZUJIANGLIN: 50,
  QIANCHOUZIXUAN: 51,
  YB_REWARD: 52,
  TREASUREUP: 57,
  TREASUREUP1: 58,
  TREASUREUP2: 59,
  TREASUREUP3: 60,
  TREASUREUP4: 61,
  TREASUREUP5: 62,
  HOME_LAND: 63,
  HERO_TEST: 72,
  FENGSHEN: 72,
  HOME_LAND_CARD: 73,
  RARE: 93,
  FREE_TEN_ONE: 102,
  /** Pools that are paid with points. */
  JIFEN_SUMMON_ARR: [147, 146, 148, 149],
} as const;

/** What tickets for rare heroes draw from: all camps, then each. */
export const RARE_POOLS: readonly number[] = [
  SummonType.RARE,
  SummonType.BOUND_FIRE,
  SummonType.BOUND_WATER,
  SummonType.BOUND_WIND,
  SummonType.BOUND_THUNDER,
  SummonType.BOUND_YIN,
  SummonType.BOUND_YANG,
];

/** What draws are counted against. */
export const SummonLimitType = { CARD_TABLE: 1, YINYANG_CHOICE: 2, SUMMON: 3, WISH_SUMMIN: 4 } as const;

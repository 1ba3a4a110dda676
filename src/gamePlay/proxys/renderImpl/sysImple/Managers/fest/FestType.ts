/** Panels of festivals, by the sub type of their activity. */
export const FestType = {
  AFK_RWD: 2,
  AFK_SHOP: 3,
  SEVEN_DAY: 4,
  SHOP: 5,
  SUMMON_ACT: 6,
  CARD_TABLE: 8,
  TOMB: 57,
  HUNTTASK: 63,
  ADVENTURE: 65,
  FRUITMACHINE: 136,
} as const;

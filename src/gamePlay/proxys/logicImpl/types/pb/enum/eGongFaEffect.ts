/** What the main character's techniques do outside of battles. */
export const eGongFaEffect = {
  /** More experience of hunts. */
  GFE_GUAJI_EXP: 1,
  /** More harvest. */
  GFE_FARM_GETUP: 2,
  /** Shorter rests of the farm, in minutes. */
  GFE_FARM_TIMEUP: 3,
  /** More coins at the start in the overlord tower. */
  GFE_BAZHE_COINUP: 4,
  /** Runes are combined more often. */
  GFE_XIANYU_COMBINEUP: 5,
  /** Lower costs in gold. */
  GFE_LINGBAO_COSTUP: 6,
  /** Lower costs in experience of heroes. */
  GFE_MIBAO_COSTUP: 7,
} as const;

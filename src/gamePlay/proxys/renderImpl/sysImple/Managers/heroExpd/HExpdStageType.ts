/** What waits on a stage of the way. */
export const HExpdStageType = {
  /** The player went another way. */
  ABANDONED: -1,
  START: 0,
  MOB: 1,
  ELITE: 2,
  SHOP: 3,
  FUNTAIN: 4,
  REVIVE: 5,
  TAVERN: 6,
  BOSS: 7,
  TREASURE: 8,
  PORTAL: 9,
} as const;

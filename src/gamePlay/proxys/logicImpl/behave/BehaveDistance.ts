/** From how many cells away something can be done, along each axis. */
export const BehaveDistance = {
  PICK_ITEM: 0,
  PICK_STUFF: 1,
  DIG_MINE: 1,
  VISIT_NPC: 2,
  AUTO_HUNT: 8,
  /** Hunting along the way: from anywhere. */
  AUTO_HUNT_A: 100_000_000,
} as const;

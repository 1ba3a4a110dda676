/** How a guild stands to the race. */
export const SectRaceStatus = {
  /** It races, but the player has joined since that began. */
  SRS_LATE: -1,
  SRS_NOT_RACE: 0,
  SRS_SIGN_UP: 1,
  SRS_NOT_QUALIFIED: 2,
  /** For the open race. */
  SRS_QUALIFIED: 3,
  /** For a race that only the best reach. */
  SRS_PROMOTED: 4,
} as const;

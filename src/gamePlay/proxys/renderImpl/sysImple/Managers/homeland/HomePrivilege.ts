/** Effects of privileges on the homeland. */
export const HomePrivilege = {
  /** Eggs that the nest holds. */
  MORE_EGGS: 24,
  /** Heroes or pets that work in a building. */
  MORE_PLACES: 27,
  /** Calls for help from the guild. */
  MORE_CALLS: 28,
  /** Time for which a building stores what it makes. */
  MORE_STORE: 29,
  /** Building takes less time. */
  FASTER: 34,
} as const;

/** What the assistant does for players, as `mydb_neigua_tbl` numbers it. */
export const Chore = {
  TASKS: 1,
  TRIALS: 2,
  FRIENDS: 3,
  SIGN_IN: 4,
  HUNT: 11,
  QUICK_HUNTS: 12,
  DONATIONS: 31,
  FARM: 41,
  HOME: 42,
} as const;

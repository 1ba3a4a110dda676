/** What can be done to the rolls of a rune, as the server numbers it. */
export const RuneOper = {
  // --- Of runes that aren't broken through: all at once
  ROLL: 0,
  SAVE: 1,
  // --- Of the others
  ROLL_ATTRS: 2,
  ROLL_SKILLS: 3,
  SAVE_SKILLS: 4,
  SAVE_ATTRS: 5,
  /** To what the player has chosen. */
  ATTRS_TO: 6,
  SKILLS_TO: 7,
  REFINE: 8,
  REFINE_TO: 9,
  SAVE_REFINEMENT: 10,
} as const;
export type RuneOper = (typeof RuneOper)[keyof typeof RuneOper];

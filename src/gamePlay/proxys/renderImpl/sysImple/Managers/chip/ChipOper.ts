/** What "3.179" asks for. */
export const ChipOper = {
  /** `param1` is the hero, `posx` and `posy` the place. */
  PUT: 1,
  /** Eats `resolveids`, and `param1` pieces of clay. */
  ENHANCE: 2,
  OFF: 3,
  /** Gives back what its levels took, for jade. */
  RESET: 4,
  RESOLVE: 5,
  /** `posx` and `posy` are camp and job; with `param3` both attributes are chosen, too. */
  REROLL: 6,
  /** Takes what was rolled last. */
  KEEP: 7,
  /** Only tells what a reset would give back. */
  PREVIEW: 8,
} as const;

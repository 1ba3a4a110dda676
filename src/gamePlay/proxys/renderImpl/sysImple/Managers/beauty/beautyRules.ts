/** How a beauty grows. */
export const Growth = { FAVOUR: 0, SKILL: 1, BONUS: 2 } as const;

/** `theoptype` of "2.136". */
export const BeautyOper = {
  CLAIM: 0,
  GIVE: 1,
  GROW: 2,
  PLAN: 3,
  SEND: 4,
  WELCOME: 5,
  LIST: 8,
  VISIT: 9,
} as const;

/** What "2.136" is refused for. */
export const BeautyRet = {
  UNKNOWN: 1,
  LACKS: 2,
  FAVOUR: 3,
  TOP: 4,
  BUSY: 5,
  ENERGY: 6,
  CLOSED: 7,
  VISITED: 8,
  GONE: 9,
  TIRED: 10,
} as const;

/** The favour level that a beauty needs for a plan. */
export const PLAN_FAVOUR = 695; // 佳人方案要求的好感等级
/** Plans that a player keeps. */
export const PLANS = 5;
/** Places in each plan. */
export const PLACES = 3;
/** How much more likely adventures are at her favourite spot. */
export const FAVOURITE = 2;

interface Step {
  readonly lev: number;
  /** All the experience that it takes to leave this level; 0 at the last. */
  readonly reqExp: number;
}

/** The level of so much experience; rows lie in their order. */
export const levelOf = (steps: readonly Step[], exp: number): number =>
  (steps.find(({ reqExp }) => !reqExp || exp < reqExp) ?? steps.at(-1))?.lev ?? 0;

/** How many stars a stage has: bits 0 to 2. */
export const starsOf = (bits: number): number => (bits & 1) + ((bits >> 1) & 1) + ((bits >> 2) & 1);

/** How a reward stands. */
export const Claim = { FAR: 0, GOT: 1, DUE: 2 } as const;
export type ClaimState = (typeof Claim)[keyof typeof Claim];

export interface DayTier<T> {
  readonly tpl: T;
  readonly cot: ClaimState;
}

/** The last tier that the stars reach is the day's gift, and those above are still to come. `claimed` has bit k + 1 for the tier at k. */
export function dayTiers<T extends { readonly starLevel: number }>(
  tiers: readonly T[],
  stars: number,
  claimed: number,
): readonly DayTier<T>[] {
  const reached = tiers.filter(({ starLevel }) => stars >= starLevel);
  const isClaimed = tiers.some((tier, k) => stars >= tier.starLevel && ((claimed >> (k + 1)) & 1) === 1);
  const far = tiers.filter(({ starLevel }) => stars < starLevel).map((tpl): DayTier<T> => ({ tpl, cot: Claim.FAR }));
  const now = reached.slice(-1).map((tpl): DayTier<T> => ({ tpl, cot: isClaimed ? Claim.GOT : Claim.DUE }));
  return [...now, ...far].sort((a, b) => a.tpl.starLevel - b.tpl.starLevel);
}

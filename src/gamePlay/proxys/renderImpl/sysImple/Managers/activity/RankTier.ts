import { RewardRankTpl } from '../rank/RewardRankTpl';

/** Places of a ranking that get the same. */
export interface RankTier {
  readonly first: number;
  readonly last: number;
  readonly rwds: string;
  /** The player would get it now. */
  readonly isMine?: boolean;
}

export const tiersOf = (rankType: number): readonly RankTier[] =>
  RewardRankTpl.queryByType(rankType).map(({ rank: last, rwds }, i, rows) => ({
    first: (rows[i - 1]?.rank ?? 0) + 1,
    last,
    rwds,
  }));

/** Marks what the player's own place gets. */
export const withMine = (tiers: readonly RankTier[], place: number): RankTier[] =>
  tiers.map((tier) => ({ ...tier, isMine: place >= tier.first && place <= tier.last }));

/** What a place gets; -1 is none. */
export const tierAt = (tiers: readonly RankTier[], place: number): RankTier | null =>
  tiers.find(({ first, last }) => place >= first && place <= last) ?? null;

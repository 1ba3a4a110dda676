import type { RankReward } from './RankRewardCell';

/** What places get, from the first one on: each row reaches from the one before to its `id`. `place` is the player's own, if any. */
export const rewardTiers = (rows: readonly Pick<RankReward, 'id' | 'rwd'>[], place = 0): RankReward[] =>
  rows.map(({ id, rwd }, i) => {
    const lastid = rows[i - 1]?.id ?? 0;
    return { id, lastid, rwd, isMine: place > lastid && place <= id };
  });

import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import type { RankReward } from './RankRewardCell';

/** What places get, from the first one on: each row reaches from the one before to its `id`. `place` is the player's own, if any. */
export const rewardTiers = (rows: readonly Pick<RankReward, 'id' | 'rwd'>[], place = 0): RankReward[] =>
  rows.map(({ id, rwd }, i) => {
    const lastid = rows[i - 1]?.id ?? 0;
    return { id, lastid, rwd, isMine: place > lastid && place <= id };
  });

/** The same of rows that name their last place and their items. */
export const itemTiers = (
  rows: readonly { readonly rank: number; readonly rwds: readonly ItemEntry[] }[],
  place = 0,
): RankReward[] =>
  rewardTiers(
    rows.map(({ rank, rwds }) => ({
      id: rank,
      rwd: rwds.map(({ dwBaseId: type, dwCount: value }) => ({ type, value })),
    })),
    place,
  );

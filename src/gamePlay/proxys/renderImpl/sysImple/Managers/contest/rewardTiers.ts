import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import type { RankReward } from './RankRewardCell';

/** What places get, from the first one on: each row reaches from the one before to its `id`. `place` is the player's own, if any. */
export const rewardTiers = (rows: readonly Pick<RankReward, 'id' | 'rwd'>[], place = 0): RankReward[] =>
  rows.map(({ id, rwd }, i) => {
    const lastid = rows[i - 1]?.id ?? 0;
    return { id, lastid, rwd, isMine: place > lastid && place <= id };
  });

const asPreview = (items: readonly ItemEntry[]): RankReward['rwd'] =>
  items.map(({ dwBaseId: type, dwCount: value }) => ({ type, value }));

/** What something gives that has a name, such as a floor. */
export const namedTier = (name: string, items: readonly ItemEntry[], isMine = false): RankReward => ({
  id: 0,
  lastid: 0,
  name,
  rwd: asPreview(items),
  isMine,
});

/** The same of rows that name their last place and their items. */
export const itemTiers = (
  rows: readonly { readonly rank: number; readonly rwds: readonly ItemEntry[] }[],
  place = 0,
): RankReward[] =>
  rewardTiers(
    rows.map(({ rank, rwds }) => ({ id: rank, rwd: asPreview(rwds) })),
    place,
  );

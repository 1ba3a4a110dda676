import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import type { RankReward } from '../contest/RankRewardCell';

/** What some places get. */
export interface PlaceReward {
  /** The last place that it is for. */
  readonly index: number;
  readonly showRwd: readonly ItemEntry[];
}

/** As a row of reward lists. */
export const rewardOf = ({ index: id, showRwd }: PlaceReward): Pick<RankReward, 'id' | 'rwd'> => ({
  id,
  rwd: showRwd.map(({ dwBaseId: type, dwCount: value }) => ({ type, value })),
});

/** What a place gets, from rows in the order of their places; nothing beyond them. */
export function rewardAt(rows: readonly PlaceReward[], place: number): readonly ItemEntry[] {
  const at = rows.findIndex(
    ({ index }, i) => index === place || (i > 0 && rows[i - 1].index < place && index >= place),
  );
  return rows[at]?.showRwd ?? [];
}

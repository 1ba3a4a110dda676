import type { Player } from '../Player';

/**
 * Whether the player may not have goods yet, by their shelf and what their row names under `购买条件`. Features whose boxes or
 * heroes open a shelf say so.
 */
export const shelfLocksOf = (player: Player): Record<number, (condition: number) => boolean> =>
  player.shared(`shelf locks of ${player.id}`, () => ({}));

import type { Player } from '../Player';

/**
 * Why the player can't open or buy so many of an item, by the item; 0 when they can. Features whose things lie in a bag
 * of their own say so.
 */
export const fullBagsOf = (player: Player, act: 'open' | 'buy'): Record<number, (count: number) => number> =>
  player.shared(`full bags of ${player.id}, to ${act}`, () => ({}));

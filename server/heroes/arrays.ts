import type { Player } from '../Player';

/** Battle arrays that a player has activated: their line-ups may take these, and 0 for none. */
export const activeArraysOf = (player: Player): Set<number> =>
  player.shared(`battle arrays of ${player.id}`, () => new Set([0]));

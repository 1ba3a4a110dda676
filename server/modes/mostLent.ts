import type { Player } from '../Player';

/** How much stronger than the player's best they may be. */
const STRONGER = 1.5;

/** The combat power that heroes of others may have beside the player's own: nobody is carried by them. */
export const mostLent = (player: Player): number =>
  // Never 0, which would be no limit.
  Math.floor(STRONGER * Math.max(1, ...player.fighters.map(({ cardonlyid }) => player.powerOf(cardonlyid))));

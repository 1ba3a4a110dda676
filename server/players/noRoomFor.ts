import type { Player } from '../Player';

/** Results, as `emPackageRet` names them. */
const BAG_FULL = 11;
const HEROES_FULL = 22;

/** Why these items have no place; 0 when they do. So many piles of the bag go for them. */
export function noRoomFor(player: Player, items: string, gone = 0): number {
  if (player.hasRoomFor(items, gone)) return 0;
  return player.hasRoomFor(items, Number.POSITIVE_INFINITY) ? BAG_FULL : HEROES_FULL;
}

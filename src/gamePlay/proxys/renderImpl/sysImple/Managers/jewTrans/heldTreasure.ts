import type { Item, Player } from '#sample';

/** Of the bag only: what a hero wears stays. */
export const heldTreasure = (player: Player, id: Item['i64ItemID']): Item | undefined =>
  player.kindOf(id) ? player.item(id) : undefined;

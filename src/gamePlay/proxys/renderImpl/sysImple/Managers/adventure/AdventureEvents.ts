/** What a cell of the board holds. */
export const AdventureEvents = {
  /** The jetty, where all set out. */
  NONE: 0,
  /** Roll again. */
  DICE: 1,
  SHOP: 2,
  FIGHT: 3,
  REDPACK: 4,
  BOX: 5,
  ITEM: 6,
} as const;

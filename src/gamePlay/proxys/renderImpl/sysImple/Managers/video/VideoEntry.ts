import type { pbFightBriefing, pbFightBriefingPlayer } from '#netData';

/** One side of a stored battle. */
export interface VideoPlayer extends pbFightBriefingPlayer {
  readonly win: boolean;
  readonly left: boolean;
}

/** A stored battle with what its cell shows besides. */
export interface VideoEntry extends pbFightBriefing {
  /** It stands in the player's collection. */
  readonly collect: boolean;
  /** The player has liked it today. */
  readonly hasLike: boolean;
  /** A like is free for it. */
  readonly tip: boolean;
}

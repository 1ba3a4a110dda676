import type { Army } from '#server/battle/Army';

/** How far somebody has come on the evening of a day. */
export interface LivedDay {
  readonly day: number;
  readonly level: number;
  /** The next one. */
  readonly stage: number;
  readonly power: number;
  /** The most stars that one of the heroes has had. */
  readonly best: number;
  /** Nothing but the level kept them from the next boss. */
  readonly waits: boolean;
  /** Places taken in the bag: a full one takes no more chests and prizes. */
  readonly bagPlaces: number;
  readonly army: Army;
}

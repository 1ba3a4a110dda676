import type { Int64 } from '#netData';
import type { Player } from '../Player';

/** Whoever has the id, on whichever server; robots are no players. */
export const playerWith = ({ everywhere }: Player, id: Int64 | undefined): Player | undefined =>
  everywhere.players.find((each) => `${each.id}` === `${id}`);

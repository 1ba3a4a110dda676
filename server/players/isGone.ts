import { isPlayer } from '../contests/Contest';
import type { Person } from '../Player';

/** They have deleted their account: whoever still meets them somewhere wins, and prizes go to those who are there. */
export const isGone = (person: Person): boolean =>
  isPlayer(person) && !person.everywhere.players.some(({ id }) => id === person.id);

import type { StoredFight } from '../battleTypes';
import type { Person, Player } from '../Player';

export interface ShownFight {
  readonly fight: StoredFight;
  /** Whoever stands on the left. */
  readonly by: Person;
  /** Of a tournament, as lists of battles number it: 1 is the final, 2 the stage before, 0 any earlier one. */
  readonly stage?: number;
}

/** What the list of stored battles shows besides everybody's last ones: each contest tells its own. */
export const shownFights = (player: Pick<Player, 'shared'>): Map<string, () => readonly ShownFight[]> =>
  player.shared('shown fights', () => new Map());

import type { StoredFight } from '../battleTypes';
import type { Person, Player } from '../Player';

export interface ShownFight {
  readonly fight: StoredFight;
  /** Whoever stands on the left. */
  readonly by: Person;
  /** The stage of a tournament, from 0. */
  readonly stage?: number;
}

/** What the list of stored battles shows besides everybody's last ones: each contest tells its own. */
export const shownFights = (player: Pick<Player, 'shared'>): Map<string, () => readonly ShownFight[]> =>
  player.shared('shown fights', () => new Map());

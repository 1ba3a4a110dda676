import type { StoredFight } from '../battleTypes';
import type { Person, Player } from '../Player';

const MOST = 1000;

/** Battles that everybody may watch, such as those of a tournament. The oldest make room. */
class Archive {
  private readonly _fights = new Map<string, StoredFight>();

  keep(fight: StoredFight): void {
    // One that is kept anew counts as new.
    this._fights.delete(`${fight.id}`);
    this._fights.set(`${fight.id}`, fight);
    const [oldest] = this._fights.keys();
    if (this._fights.size > MOST) this._fights.delete(oldest);
  }

  find(id: Person['id']): StoredFight | undefined {
    return this._fights.get(`${id}`);
  }
}

export const archiveOf = ({ everywhere }: Pick<Player, 'everywhere'>): Archive =>
  everywhere.shared('archive', () => new Archive());

import type { Person, Player } from '../sample';
import type { Realm } from './Realm';

/** All servers of a world together: who plays there, and what contests between them share. */
export class Everywhere implements Pick<Player, 'players' | 'robots' | 'shared'> {
  readonly realms: Realm[] = [];
  /** Seconds that were skipped. */
  ahead = 0;
  private readonly _shared = new Map<string, unknown>();
  private _lastId = 0;

  get players(): readonly Player[] {
    return this.realms.flatMap(({ roles }) => roles);
  }

  /** The strongest first. */
  get robots(): readonly Person[] {
    return this.realms[0].rules.robots;
  }

  shared<T>(name: string, make: () => T): T {
    if (!this._shared.has(name)) this._shared.set(name, make());
    return this._shared.get(name) as T;
  }

  /** No two servers give the same: battles are found by it. */
  nextId(): number {
    return ++this._lastId;
  }

  /** What the old samples knew. */
  forget(): void {
    this._shared.clear();
  }
}

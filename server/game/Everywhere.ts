import type { Person, Player } from '../Player';
import { Company } from './Company';
import type { Realm } from './Realm';
import { highestOn, zoneOf } from './robots';

/** The day of a server on which its players first meet others. */
const MEETING = 8;

/** All servers of a world together: who plays there, and what contests between them share. */
export class Everywhere implements Pick<Player, 'hasCome' | 'players' | 'robots' | 'serverDay' | 'shared'> {
  readonly realms: Realm[] = [];
  /** Seconds that were skipped. */
  ahead = 0;
  private readonly _shared = new Map<string, unknown>();
  private _lastId = 0;
  private readonly _company = new Company();

  get players(): readonly Player[] {
    return this.realms.flatMap(({ roles }) => roles);
  }

  /** Of the oldest: contests between servers are as old as that, and younger ones join in. */
  get serverDay(): number {
    return Math.max(...this.realms.map(({ serverDay }) => serverDay));
  }

  /** The strongest first. */
  get robots(): readonly Person[] {
    return this._company.of(
      this.realms[0].rules.robots,
      this.realms.map(({ furthest }) => furthest),
      this,
    );
  }

  /** Servers on which nobody plays are as old as the oldest one here, and old enough for contests with others. */
  hasCome(robot: Pick<Person, 'id' | 'level'>): boolean {
    const home = this.realms.find(({ zone }) => zone.id === zoneOf(robot));
    return home
      ? home.hasCome(robot)
      : robot.level <= Math.max(highestOn(MEETING), ...this.realms.map(({ furthest }) => furthest));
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

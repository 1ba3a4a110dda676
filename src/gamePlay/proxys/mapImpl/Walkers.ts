import type { Answer } from '#game';
import type { Player } from '#sample';
import { featureOf } from './featureOf';

interface Place {
  readonly map: number;
  readonly x: number;
  readonly y: number;
}

/** Ids on the map from here on are other players. */
const FIRST = 1000;
/** Ms for a cell. */
const SPEED = 260;
const FULL = 1000;
const DEAD = 1;

/** All players who walk the world map now: those on one map see each other. */
export class Walkers {
  private readonly _places = new Map<Player, Place>();
  /** They stay the same, whoever comes or deletes the account. */
  private readonly _ids = new WeakMap<Player, number>();
  private readonly _lives = new WeakMap<Player, number>();
  private _next = FIRST;

  static of(player: Player): Walkers {
    return player.shared('walkers of the world', () => new Walkers());
  }

  /** Comes to a map, also from another one. */
  enter(player: Player, place: Place): void {
    this.leave(player);
    this._places.set(player, place);
    for (const [other, at] of this._near(player)) {
      this._show(player, other, at);
      this._show(other, player, place);
    }
  }

  /** What is left of the player's life; 0 has fallen. */
  live(player: Player, nNowHP: number): void {
    this._lives.set(player, nNowHP);
    const dwTmpId = this._idOf(player);
    const life = { dwtmpid: dwTmpId, nNowHP, nMaxHp: FULL, nNowMp: 0, nMaxMp: 0, balancetype: 1 };
    for (const [other] of this._near(player)) {
      other.send('121.4', life);
      if (!nNowHP) other.send('121.5', { dwTmpId, curLifeState: DEAD });
    }
  }

  move(player: Player, place: Place): void {
    this._places.set(player, place);
    const step = { dwTmpId: this._idOf(player), ncurx: place.x, ncury: place.y };
    for (const [other] of this._near(player)) other.send('2.16', step);
  }

  leave(player: Player): void {
    const others = this._near(player);
    this._places.delete(player);
    for (const [other] of others) other.send('121.3', { dwTmpId: this._idOf(player) });
  }

  /** Who has closed the game stands there no longer. */
  dropAbsent(): void {
    for (const player of this._places.keys()) if (!player.isOnline) this.leave(player);
  }

  private _near(player: Player): (readonly [Player, Place])[] {
    const map = this._places.get(player)?.map;
    return [...this._places].filter(([other, at]) => other !== player && at.map === map);
  }

  private _idOf(player: Player): number {
    const id = this._ids.get(player) ?? this._next++;
    this._ids.set(player, id);
    return id;
  }

  private _show(to: Player, player: Player, place: Place): void {
    to.send('121.2', this._creatureOf(player, place));
    if (!this._lifeOf(player)) to.send('121.5', { dwTmpId: this._idOf(player), curLifeState: DEAD });
  }

  private _lifeOf(player: Player): number {
    return this._lives.get(player) ?? FULL;
  }

  private _creatureOf(player: Player, { map: mapid, x, y }: Place): Answer<'121.2'> {
    const feature = featureOf(player, this._lifeOf(player), FULL);
    return { dwTmpId: this._idOf(player), name: player.name, mapid, x, y, dir: 4, speed: SPEED, feature };
  }
}

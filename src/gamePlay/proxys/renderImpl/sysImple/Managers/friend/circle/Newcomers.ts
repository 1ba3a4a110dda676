import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import { named, oneOf, personOf, randomBelow } from '#sample';
import { RelationType } from '../RelationType';
import type { Bonds } from './Bonds';
import { MAX_APPLICANTS } from './Bonds';
import type { Circle } from './Circle';

/** Players in a recommendation. */
const RECOMMENDED = 6;
/** Players that a search finds. */
const FOUND = 20;
const KNOCKS = 1800;
/** Robots who wait for an answer at most: the list has room for players. */
const KNOCKING = 10;

/** People whom a player may want to know. */
export class Newcomers {
  private readonly _own = this._circle.own;
  private _recommended: readonly (Person | Player)[] = [];
  private _nextKnock = this._player.now + 90;

  constructor(
    private readonly _player: Player,
    private readonly _circle: Circle,
    private readonly _bonds: Bonds,
  ) {}

  /** Now and then a robot asks for the player's friendship. */
  knock(): void {
    const circle = this._circle;
    if (this._player.now < this._nextKnock) return;
    this._nextKnock = this._player.now + KNOCKS;
    const robots = this._strangers().filter(
      (each) => !circle.playerOf(each) && !this._own.applicants.has(`${each.id}`),
    );
    const isCrowded = circle.all(this._own.applicants).filter((each) => !circle.playerOf(each)).length >= KNOCKING;
    if (!robots.length || isCrowded || this._own.applicants.size >= this._player.setting(MAX_APPLICANTS)) return;
    this._own.applicants.add(`${oneOf(robots).id}`);
    circle.tell(RelationType.APPLICANT);
  }

  recommend(): void {
    const people = this._strangers();
    const robots = people.filter((each) => !this._circle.playerOf(each));
    const first = randomBelow(Math.max(1, robots.length - RECOMMENDED));
    this._recommended = [
      ...people.filter((each) => this._circle.playerOf(each)).slice(0, 2),
      ...robots.slice(first),
    ].slice(0, RECOMMENDED);
    this._player.send('10.29', this._found(this._recommended));
  }

  /** Asks all who were recommended. */
  askAll(): void {
    // Some may have deleted their account since then.
    const codes = this._recommended
      .filter(({ id }) => !this._own.friends.has(`${id}`) && personOf(this._player.everywhere, id))
      .map((person) => this._bonds.ask(person));
    // One who hears of it is enough.
    if (codes.length) this._player.result('10.3', Math.min(...codes));
  }

  search(name: string): void {
    const player = this._player;
    const { players, robots } = player.everywhere;
    const people = named(player, [...players.filter((each) => each !== player), ...robots], name);
    player.send('10.10', this._found(people.slice(0, FOUND)));
  }

  private _found(people: readonly (Person | Player)[]): Answer<'10.10'> {
    return { _infos: people.map((each) => this._circle.infoOf(each, RelationType.FRIEND)) };
  }

  private _strangers(): (Person | Player)[] {
    const player = this._player;
    const others = [...player.players.filter((each) => each !== player), ...player.robots];
    return others.filter(({ id }) => !this._own.friends.has(`${id}`) && !this._own.blocked.has(`${id}`));
  }
}

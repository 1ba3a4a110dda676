import type { Person, Player } from '#sample';
import { lookOf, nameFor, personOf, playerWith, relationsOf, robotSeen } from '#sample';
import { FriendEvent } from '../FriendEvent';

/** What is kept of a player's ties, by `RelationType`. */
export const lists = ['friends', 'blocked', 'applicants', 'gifts'] as const;

/** Who is on the lists of a player, and who of them is here. */
export class Circle {
  readonly relations = relationsOf(this._player);
  readonly own = this.relations.of(this._player);
  private _wasHere = new Set<Player>();

  constructor(private readonly _player: Player) {}

  /** Who of the friends comes and goes. */
  greet(): void {
    const here = new Set(
      this._player.everywhere.players.filter((each) => each.isOnline && this.own.friends.has(`${each.id}`)),
    );
    for (const each of here) if (!this._wasHere.has(each)) this.event(this._player, FriendEvent.ONLINE, each);
    for (const each of this._wasHere) if (!here.has(each)) this.event(this._player, FriendEvent.OFFLINE, each);
    this._wasHere = here;
  }

  /** One of the player's lists. */
  tell(btType: number): void {
    this._player.send('10.2', {
      btType,
      friendlist: this.all(this.own[lists[btType]].keys()).map((each) => this.infoOf(each, btType)),
    });
  }

  /** Gifts of today. */
  tellLog(): void {
    this._player.send('10.7', { onlyids: [...this.own.given], Recieve: this.own.taken });
  }

  /** Lists of somebody else, who may be there to see them. */
  tellOther(person: Person, btType: number): void {
    const other = this.playerOf(person);
    const ties = this.relations.of(person);
    const friendlist = this.all(ties[lists[btType]].keys()).map((each) => this.infoOf(each, btType));
    other?.send('10.2', { btType, friendlist });
  }

  /** What a friend hears of somebody, if they are here. */
  event(to: Player | undefined, onlineState: number, person: Person): void {
    to?.send('10.27', { onlineState, dwOnlyId: person.id, szName: nameFor(to, person) });
  }

  /** Who of them still have an account. */
  all(ids: Iterable<string>): (Person | Player)[] {
    return [...ids].flatMap((id) => personOf(this._player.everywhere, id) ?? []);
  }

  playerOf({ id }: Person): Player | undefined {
    return playerWith(this._player, id);
  }

  infoOf(person: Person | Player, btType: number) {
    return {
      btType,
      dwOnlyId: person.id,
      szName: person.name,
      dwLevel: person.level,
      dwFightScore: person.power,
      headId: lookOf(this._player, person),
      headFrameId: person.frame ?? 1,
      btState: this._isHere(person) ? 1 : 0,
      dwLastOnlineTime: this.relations.of(person).seen || robotSeen(person.id, this._player.now),
    };
  }

  private _isHere(person: Person): boolean {
    return this.playerOf(person)?.isOnline ?? robotSeen(person.id, this._player.now) >= this._player.now;
  }
}

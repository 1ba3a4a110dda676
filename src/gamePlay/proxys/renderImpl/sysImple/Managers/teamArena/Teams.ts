import type { Person, Player } from '#sample';
import { isPlayer, relationsOf } from '#sample';

/** What others do for a player. */
interface Desk {
  /** Tells how things stand, when others have changed them. */
  readonly tell: () => void;
  /** A companion has taken the player's line-up into a match. */
  readonly fought: (win: boolean, by: Player) => void;
}

/** Who goes with whom, and who has asked whom: all players share it. */
export class Teams {
  readonly desks = new Map<string, Desk>();
  /** Both ways; robots have none. */
  private readonly _mates = new Map<string, Person>();
  private readonly _leaders = new Set<string>();
  /** Who has asked, by who was asked. */
  private readonly _hosts = new Map<string, readonly Player[]>();

  static of(player: Player): Teams {
    return player.everywhere.shared('teams', () => new Teams());
  }

  mateOf({ id }: Pick<Person, 'id'>): Person | undefined {
    return this._mates.get(`${id}`);
  }

  isLeader({ id }: Pick<Person, 'id'>): boolean {
    return this._leaders.has(`${id}`);
  }

  join(leader: Person, other: Person): void {
    for (const [a, b] of [
      [leader, other],
      [other, leader],
    ]) {
      if (!isPlayer(a)) continue;
      this._mates.set(`${a.id}`, b);
      this._hosts.delete(`${a.id}`);
    }
    this._leaders.add(`${leader.id}`);
    this._leaders.delete(`${other.id}`);
  }

  /** Whom the player leaves. */
  part(player: Player): Person | undefined {
    const mate = this.mateOf(player);
    for (const { id } of mate ? [player, mate] : [player]) {
      this._mates.delete(`${id}`);
      this._leaders.delete(`${id}`);
    }
    return mate;
  }

  /** Who asks for a player. Whoever has found somebody else meanwhile no longer does, nor do those who avoid each other. */
  hostsOf(player: Player): readonly Player[] {
    const hosts = this._hosts.get(`${player.id}`) ?? [];
    return hosts.filter((host) => !this.mateOf(host) && !relationsOf(player).avoid(player, host));
  }

  ask(host: Player, { id }: Player): void {
    this._hosts.set(`${id}`, [...new Set([...(this._hosts.get(`${id}`) ?? []), host])]);
  }

  /** The player has said yes or no. */
  answered(player: Player, host: Player): void {
    this._hosts.set(
      `${player.id}`,
      this.hostsOf(player).filter((each) => each !== host),
    );
  }

  /** The ids of those whom any of them has asked. */
  askedBy(...hosts: readonly Person[]): string[] {
    return [...this._hosts].flatMap(([id, asking]) => (asking.some((host) => hosts.includes(host)) ? [id] : []));
  }

  /** Somebody is gone for good: those whom they had asked are told. */
  forget(player: Player): void {
    const asked = this.askedBy(player);
    for (const id of asked)
      this._hosts.set(
        id,
        this._hosts.get(id)!.filter((host) => host !== player),
      );
    this._hosts.delete(`${player.id}`);
    for (const id of asked) this.renew(id);
  }

  /** Another player sees at once what has changed. */
  renew(id: Person['id']): void {
    this.desks.get(`${id}`)?.tell();
  }
}

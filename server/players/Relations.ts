import type { Person, Player } from '../Player';

type Id = Player['id'];

/** Whom somebody knows, by their ids as text. */
export interface Ties {
  readonly friends: Set<string>;
  readonly blocked: Set<string>;
  readonly applicants: Set<string>;
  /** Whose gifts wait, and how many: they stay when they part. */
  readonly gifts: Map<string, number>;
  /** Friends who got a gift today. */
  readonly given: Set<string>;
  /** Gifts taken today. */
  taken: number;
  /** When they were last here, in server seconds. */
  seen: number;
}

/** Who is whose friend, and who wants to hear nothing of whom. */
class Relations {
  private readonly _ties = new Map<string, Ties>();

  of({ id }: Pick<Person, 'id'>): Ties {
    const key = `${id}`;
    const known = this._ties.get(key);
    if (known) return known;
    const sets = { friends: new Set<string>(), blocked: new Set<string>(), applicants: new Set<string>() };
    const ties = { ...sets, gifts: new Map<string, number>(), given: new Set<string>(), taken: 0, seen: 0 };
    this._ties.set(key, ties);
    return ties;
  }

  areFriends(one: Pick<Person, 'id'>, other: Id): boolean {
    return this.of(one).friends.has(`${other}`);
  }

  /** Whether the first doesn't want to hear of the other. */
  isBlocked(by: Pick<Person, 'id'>, other: Id): boolean {
    return this.of(by).blocked.has(`${other}`);
  }

  /** Whoever avoids somebody has nothing to do with them, either way. */
  avoid(one: Pick<Person, 'id'>, other: Pick<Person, 'id'>): boolean {
    return this.isBlocked(one, other.id) || this.isBlocked(other, one.id);
  }

  befriend(one: Pick<Person, 'id'>, other: Pick<Person, 'id'>): void {
    for (const [a, b] of [
      [one, other],
      [other, one],
    ]) {
      this.of(a).friends.add(`${b.id}`);
      this.of(a).applicants.delete(`${b.id}`);
    }
  }

  part(one: Pick<Person, 'id'>, other: Pick<Person, 'id'>): void {
    for (const [a, b] of [
      [one, other],
      [other, one],
    ])
      this.of(a).friends.delete(`${b.id}`);
  }
}

export const relationsOf = (player: Player): Relations => player.everywhere.shared('relations', () => new Relations());

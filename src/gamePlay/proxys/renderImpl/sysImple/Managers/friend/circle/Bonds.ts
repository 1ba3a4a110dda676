import type { Person, Player, Ties } from '#sample';
import { postOf, randomBelow } from '#sample';
import { FriendEvent } from '../FriendEvent';
import { RelationType } from '../RelationType';
import type { Circle } from './Circle';
import { lists } from './Circle';
import { pointsOf } from './FriendGifts';

/** Global parameters: how many of each there can be. */
const MAX_FRIENDS = 29; // 道友人数上限
const MAX_BLOCKED = 30; // 黑名单人数上限
export const MAX_APPLICANTS = 31; // 道友申请人数上限
export const Refusal = { NOBODY: 1, OWN: 2, KNOWN: 3, FULL: 4, THEY_ARE_FULL: 5, BLOCKED: 6 } as const;
/** What is done with all applicants. */
const Verdict = { ACCEPT: 1, REFUSE: 2 } as const;
/** Seconds until a robot has made up its mind, at least. */
const THINKING = 4;
/** Up to so many more. */
const MORE_THINKING = 8;

/** Friendships that begin and end, and people to avoid. */
export class Bonds {
  private readonly _own = this._circle.own;
  /** Who have ever been friends: who part and make up again haven't met anybody new. */
  private readonly _met = this._player.everywhere.shared('friendships', () => new Set<string>());
  /** What robots are about to do. */
  private _plans: { readonly at: number; act(): void }[] = [];

  constructor(
    private readonly _player: Player,
    private readonly _circle: Circle,
  ) {}

  /** Puts somebody on one of the lists: gives the code of a refusal, or 0. */
  add(person: Person, list: number): number {
    if (list === RelationType.BLOCKED) return this._avoid(person);
    if (list === RelationType.FRIEND) {
      const code = this.ask(person);
      if (!code && !this._own.friends.has(`${person.id}`)) this._player.result('10.3', 0);
      return code;
    }
    // Both may have said yes in the same moment.
    if (this._own.friends.has(`${person.id}`)) return 0;
    return this._own.applicants.has(`${person.id}`) ? this._befriend(person) : Refusal.NOBODY;
  }

  /** Takes somebody off one of the lists. */
  remove(person: Person, list: number): number {
    const circle = this._circle;
    if (list === RelationType.FRIEND && this._own.friends.has(`${person.id}`)) this._part(person);
    else if (list === RelationType.APPLICANT && this._own.applicants.delete(`${person.id}`))
      circle.tell(RelationType.APPLICANT);
    else if (list === RelationType.BLOCKED && this._own.blocked.delete(`${person.id}`)) {
      circle.tell(RelationType.BLOCKED);
      circle.event(this._player, FriendEvent.DIS_BLOCKED, person);
    }
    // The other one was faster: it is as the player wants it.
    else if (lists[list]) circle.tell(list);
    return 0;
  }

  /** Offers friendship: gives the code of a refusal, or 0. */
  ask(person: Person): number {
    const player = this._player;
    const circle = this._circle;
    const theirs = circle.relations.of(person);
    if (this._own.friends.has(`${person.id}`)) return Refusal.KNOWN;
    if (circle.relations.isBlocked(player, person.id)) return Refusal.BLOCKED;
    // Both have asked.
    if (this._own.applicants.has(`${person.id}`)) return this._befriend(person);
    if (this._isFull(this._own)) return Refusal.FULL;
    // Who is avoided doesn't hear of it.
    if (circle.relations.isBlocked(person, player.id)) return 0;
    if (theirs.applicants.size >= player.setting(MAX_APPLICANTS)) return Refusal.THEY_ARE_FULL;
    if (circle.playerOf(person)) {
      theirs.applicants.add(`${player.id}`);
      circle.tellOther(person, RelationType.APPLICANT);
      return 0;
    }
    this.plan(() => {
      // The player may have thought better of it meanwhile.
      if (!this._own.friends.has(`${person.id}`) && !this._own.blocked.has(`${person.id}`)) this._befriend(person);
    });
    return 0;
  }

  /** One answer to all who have asked. */
  decide(verdict: number): void {
    if (verdict !== Verdict.ACCEPT && verdict !== Verdict.REFUSE) return;
    let refusal = 0;
    // Who can't be a friend now stays among the applicants.
    for (const person of this._circle.all([...this._own.applicants])) {
      const code = verdict === Verdict.ACCEPT ? this._befriend(person) : 0;
      if (!code) this._own.applicants.delete(`${person.id}`);
      refusal ||= code;
    }
    this._circle.tell(RelationType.APPLICANT);
    if (refusal) this._player.result('10.3', refusal);
  }

  /** The player's account ends: nobody can answer or avoid them any more. */
  leave(): void {
    const player = this._player;
    const circle = this._circle;
    for (const friend of circle.all(this._own.friends)) this._part(friend);
    for (const each of player.everywhere.players) {
      const { applicants, blocked, gifts } = circle.relations.of(each);
      const waiting = gifts.get(`${player.id}`) ?? 0;
      if (gifts.delete(`${player.id}`)) {
        postOf(player).sendUnclaimed(each, '道友的心意', pointsOf(waiting));
        circle.tellOther(each, RelationType.GIFT);
      }
      if (applicants.delete(`${player.id}`)) circle.tellOther(each, RelationType.APPLICANT);
      if (blocked.delete(`${player.id}`)) circle.tellOther(each, RelationType.BLOCKED);
    }
  }

  /** A robot does something soon. */
  plan(act: () => void): void {
    this._plans.push({ at: this._player.now + THINKING + randomBelow(MORE_THINKING), act });
  }

  /** Robots do what they were about to. */
  goOn(): void {
    const due = this._plans.filter(({ at }) => at <= this._player.now);
    this._plans = this._plans.filter(({ at }) => at > this._player.now);
    for (const { act } of due) act();
  }

  private _befriend(person: Person): number {
    const player = this._player;
    const circle = this._circle;
    if (this._isFull(this._own)) return Refusal.FULL;
    if (this._isFull(circle.relations.of(person))) return Refusal.THEY_ARE_FULL;
    circle.relations.befriend(player, person);
    const pair = [`${player.id}`, `${person.id}`].sort().join();
    if (!this._met.has(pair)) {
      this._met.add(pair);
      player.did('friendCount');
      circle.playerOf(person)?.did('friendCount');
    }
    circle.tell(RelationType.FRIEND);
    circle.tell(RelationType.APPLICANT);
    circle.tellOther(person, RelationType.FRIEND);
    circle.tellOther(person, RelationType.APPLICANT);
    circle.event(player, FriendEvent.ADD, person);
    circle.event(circle.playerOf(person), FriendEvent.ADD, player);
    return 0;
  }

  private _part(person: Person): void {
    const circle = this._circle;
    circle.relations.part(this._player, person);
    circle.tell(RelationType.FRIEND);
    circle.tellOther(person, RelationType.FRIEND);
    circle.event(this._player, FriendEvent.LOST, person);
    circle.event(circle.playerOf(person), FriendEvent.LOST, this._player);
  }

  private _avoid(person: Person): number {
    const circle = this._circle;
    if (this._own.blocked.has(`${person.id}`)) return Refusal.KNOWN;
    if (this._own.blocked.size >= this._player.setting(MAX_BLOCKED)) return Refusal.FULL;
    this._own.blocked.add(`${person.id}`);
    this._own.applicants.delete(`${person.id}`);
    this._own.gifts.delete(`${person.id}`);
    // What the player once asked them is taken back.
    if (circle.relations.of(person).applicants.delete(`${this._player.id}`))
      circle.tellOther(person, RelationType.APPLICANT);
    if (this._own.friends.has(`${person.id}`)) this._part(person);
    for (const type of [RelationType.BLOCKED, RelationType.APPLICANT, RelationType.GIFT]) circle.tell(type);
    circle.event(this._player, FriendEvent.BLOCKED, person);
    return 0;
  }

  private _isFull(ties: Ties): boolean {
    return ties.friends.size >= this._player.setting(MAX_FRIENDS);
  }
}

/*
 * Counts the gifts that a player gives and takes in a day, and turns those taken into an item
 * string. It works on the player's own ties from `Circle` and sends the changed lists after each
 * step. Thanks from robots go through `Bonds.plan` and arrive only when `goOn` runs. Awarding the
 * points is left to the caller.
 */
import type { Person, Player } from '#sample';
import { randomBelow } from '#sample';
import { RelationType } from '../RelationType';
import type { Bonds } from './Bonds';
import type { Circle } from './Circle';

/** Global parameters: gifts a day. */
export const MAX_GIVEN = 32; // 每日赠送道友礼物的次数
export const MAX_TAKEN = 34; // 每日领取道友礼物的次数
const POINTS = '701004_10';

/** What so many gifts bring. */
export function pointsOf(gifts: number): string {
  // Three gifts: '701004_10' splits into 701004 and 10, which gives '701004_30'.
  const [item, count] = POINTS.split('_').map(Number);
  return `${item}_${count * gifts}`;
}

/** Gifts among friends. */
export class FriendGifts {
  private readonly _own = this._circle.own;

  constructor(
    private readonly _player: Player,
    private readonly _circle: Circle,
    private readonly _bonds: Bonds,
  ) {}

  startDay(): void {
    const circle = this._circle;
    // Only the day's counts are reset; gifts still waiting are kept.
    this._own.given.clear();
    this._own.taken = 0;
    // Half of the friends who are robots think of the player.
    for (const person of circle.all(this._own.friends))
      if (!circle.playerOf(person) && randomBelow(2)) this._own.gifts.set(`${person.id}`, 1);
    circle.tell(RelationType.GIFT);
    circle.tellLog();
  }

  /** Gives how many got something. */
  giveTo(ids: readonly string[]): number {
    const circle = this._circle;
    const before = this._own.given.size;
    for (const person of circle.all([...ids])) {
      const isDue = this._own.friends.has(`${person.id}`) && !this._own.given.has(`${person.id}`);
      // The size is read again for each person, since `_give` adds to `given`.
      if (isDue && this._own.given.size < this._player.setting(MAX_GIVEN)) this._give(person);
    }
    circle.tellLog();
    return this._own.given.size - before;
  }

  /** Gives the points that their gifts bring, all that wait, '' without any. */
  takeFrom(ids: readonly string[]): string {
    const circle = this._circle;
    const before = this._own.taken;
    for (const id of ids) {
      const waiting = this._own.gifts.get(id) ?? 0;
      // With 18 taken, a limit of 20 and 5 waiting, 2 are taken and 3 stay.
      const count = Math.min(waiting, this._player.setting(MAX_TAKEN) - this._own.taken);
      if (count <= 0) continue;
      this._own.taken += count;
      if (count < waiting) this._own.gifts.set(id, waiting - count);
      else this._own.gifts.delete(id);
    }
    if (this._own.taken === before) return '';
    circle.tell(RelationType.GIFT);
    circle.tellLog();
    return pointsOf(this._own.taken - before);
  }

  private _give(person: Person): void {
    const circle = this._circle;
    this._own.given.add(`${person.id}`);
    this._player.did('friendGift');
    if (circle.playerOf(person)) {
      const { gifts } = circle.relations.of(person);
      // Gifts from a player add up over the days, while a robot has one waiting at most.
      gifts.set(`${this._player.id}`, (gifts.get(`${this._player.id}`) ?? 0) + 1);
      circle.tellOther(person, RelationType.GIFT);
      return;
    }
    // Robots return what they get, when their last gift has been taken.
    const thank = (): void => {
      // The friendship may have ended since this was planned.
      if (!this._own.friends.has(`${person.id}`)) return;
      if (this._own.gifts.has(`${person.id}`)) {
        this._bonds.plan(thank);
        return;
      }
      this._own.gifts.set(`${person.id}`, 1);
      circle.tell(RelationType.GIFT);
    };
    this._bonds.plan(thank);
  }
}

/*
 * Answers the two requests that raise a badge. Both look for it on the hero and then in the bag,
 * finish their checks before anything is spent, take the eaten badges from the bag and pass a
 * changed copy to BadgePlaces.change, which puts it where the old one lay. They return 0 for done
 * or a Refusal. No level is stored, as it follows from expVal through BadgeRows.levelOf.
 */
import type { Int64, pbBadgeInfo, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { GOLD, numbers, once, oneOf } from '#sample';
import type { BadgePlaces } from './BadgePlaces';
import { Refusal } from './BadgePlaces';
import type { BadgeRows } from './BadgeRows';

/** Badges eat others for experience, and copies of themselves for stars. */
export class BadgeGrowth {
  constructor(
    private readonly _player: Player,
    private readonly _rows: BadgeRows,
    private readonly _places: BadgePlaces,
  ) {}

  feed(id: Int64, ids: readonly Int64[], hero?: stSingleCardInfo): number {
    const badge = this._places.find(id, hero);
    const food = this._places.inBag(once(ids));
    // An id that isn't in the bag makes the food shorter than the list, and then the whole meal is
    // refused rather than a part of it eaten. Worn badges can't be food, since only the bag is
    // searched.
    if (!badge || !food.length || food.length < ids.length || food.includes(badge)) return Refusal.NOT_FOUND;
    if (this._rows.levelOf(badge)?.['是否满级|d']) return Refusal.HIGHEST;
    const exp = food.reduce((sum, each) => sum + this._worthOf(each), 0);
    this._places.take(ids);
    this._places.change({ ...badge, expVal: badge.expVal + exp }, hero);
    return 0;
  }

  awaken(id: Int64, ids: readonly Int64[], hero?: stSingleCardInfo): number {
    const badge = this._places.find(id, hero);
    if (!badge) return Refusal.NOT_FOUND;
    const next = this._rows.starOf(badge.baseId, badge.starVal + 1);
    // The level's 星级 is the most stars it allows: where it is 1, a badge with 0 stars may rise and
    // one with 1 may not.
    if (!next || badge.starVal >= (this._rows.levelOf(badge)?.['星级|d'] ?? 0)) return Refusal.HIGHEST;
    const copies = this._places.inBag(once(ids));
    const isRight = copies.every((copy) => copy !== badge && this._isCopy(copy, badge));
    if (!isRight || copies.length !== next['觉醒消耗本体数量|d']) return Refusal.TOO_FEW;
    // Type 1 is written as GOLD and other types stay as they are, so the pair 7 and 2 becomes 7_2.
    const price = numbers(next['觉醒消耗资源|s']).map(([type, count]) => `${type === 1 ? GOLD : type}_${count}`);
    // Paying is the last check, since a refusal after it would leave the price spent.
    if (!this._player.pay([...price, next['觉醒消耗道具|s']].filter(Boolean).join('|'))) return Refusal.TOO_FEW;
    this._places.take(copies.map(({ onlyId }) => onlyId));
    const gift = oneOf(numbers(next['觉醒附加随机属性|s']));
    const attr = gift ? [...badge.attr, { attrtype: gift[0], attrvalue: gift[1] }] : badge.attr;
    this._places.change({ ...badge, starVal: badge.starVal + 1, attr }, hero);
    return 0;
  }

  /** The experience in it. */
  private _worthOf(badge: pbBadgeInfo): number {
    const level = this._rows.levelOf(badge)?.['被吞提供经验|d'] ?? 0;
    const star = this._rows.starOf(badge.baseId, badge.starVal)?.['被吞提供经验|d'] ?? 0;
    // With 50 gathered, 20 for its level and 30 for its star, a badge is worth 100 to its eater.
    return badge.expVal + level + star;
  }

  /** Nothing was spent on it yet. */
  private _isCopy(copy: pbBadgeInfo, { baseId }: pbBadgeInfo): boolean {
    return copy.baseId === baseId && !copy.starVal && this._rows.levelOf(copy)?.['纹章等级|d'] === 1;
  }
}

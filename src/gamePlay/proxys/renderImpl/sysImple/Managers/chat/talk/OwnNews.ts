/*
 * Compares a player's VIP level and the stars of their heroes with what was seen last, and lets
 * the room celebrate what has risen. The new value is stored with each comparison, told or not, so
 * the same rise isn't told twice.
 */
import type { stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { News } from '#sample';
import type { ChatRoom } from '../ChatRoom';
import { isNews } from '../ChatRoom';

/** All hear when a player has a great hero or another rank. */
export class OwnNews {
  /** The stars of heroes that are known. */
  private readonly _stars = new Map(
    Array.from(this._player.heroes.values(), ({ cardid, cardonlyid }) => [cardonlyid, this._starOf(cardid)]),
  );
  private _rank = this._player.vip.level;

  constructor(
    private readonly _player: Player,
    private readonly _room: ChatRoom,
  ) {}

  /** What was reached meanwhile is no news. */
  login(): void {
    this._rank = this._player.vip.level;
  }

  followRank(): void {
    const { level } = this._player.vip;
    if (level > this._rank) this._room.celebrate(this._player, News.GUEST_HONOURED, level);
    this._rank = level;
  }

  followHero({ cardid, cardonlyid }: stSingleCardInfo): void {
    const player = this._player;
    const before = this._stars.get(cardonlyid);
    const star = this._starOf(cardid);
    this._stars.set(cardonlyid, star);
    // The star is already stored here, so what changes while the player is offline stays untold
    // later, too.
    if (!player.isOnline || star === before) return;
    const deed = before === undefined ? News.HERO_CAME : News.HERO_ROSE;
    // An unknown hero counts as -1, so even one with 0 stars is a rise; a loss of stars is no
    // news.
    if (star > (before ?? -1) && isNews(player, deed, cardid)) this._room.celebrate(player, deed, cardid);
  }

  forget({ cardonlyid }: stSingleCardInfo): void {
    this._stars.delete(cardonlyid);
  }

  private _starOf(cardid: number): number {
    return this._player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
  }
}

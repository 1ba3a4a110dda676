import type { stBaseItemInfo } from '#netData';
import type { Player, Pledge } from '#sample';
import { draw } from '#sample';
import { FROM, ITEMS, UNTIL } from '../luckBoxRules';
import type { BoxGifts } from './BoxGifts';

export const BOX_FUNCTION = 67018000;
const HOUR = 3600;
/** Codes of "2.86" and "2.164". */
export const BoxRefusal = { CLOSED: 1, UNOPENED: 2, TAKEN: 3, NOT_FREE: 4, FULL: 5 } as const;
const Pool = { TREASURE: 1, BOTTOM: 2 } as const;

/** The box of a day. What is asked of it returns the code of a refusal, or 0. */
export class DailyBox {
  private _items: readonly stBaseItemInfo[] = [];
  /** Mostly there is nothing at the bottom. */
  private _bottom: readonly stBaseItemInfo[] = [];
  private _isOpened = false;
  private _isTaken = false;
  /** The free one of this week is still there. */
  private _isFree = true;

  constructor(
    private readonly _player: Player,
    private readonly _gifts: BoxGifts,
  ) {
    this._fill();
  }

  tell(): void {
    this._player.send('2.84', {
      items: [...this._items],
      hideitems: [...this._bottom],
      isdraw: this._isOpened,
      freebuycount: Number(!this._isTaken && this._isFree),
      buyedcount: Number(this._isTaken),
      ...this._gifts.state,
    });
  }

  startDay(isNewWeek: boolean): void {
    if (isNewWeek) this._isFree = true;
    this._isOpened = this._isTaken = false;
    this._fill();
  }

  /** Why nobody can have today's box now. */
  get refusal(): number {
    if (!this._isThere) return BoxRefusal.CLOSED;
    if (!this._isOpened) return BoxRefusal.UNOPENED;
    if (this._isTaken) return BoxRefusal.TAKEN;
    return this._player.hasRoomFor(this._goods) ? 0 : BoxRefusal.FULL;
  }

  open(): number {
    if (!this._isThere) return BoxRefusal.CLOSED;
    this._isOpened = true;
    return 0;
  }

  take(): number {
    const refusal = this.refusal || (this._isFree ? 0 : BoxRefusal.NOT_FREE);
    if (refusal) return refusal;
    this._isFree = false;
    this._give();
    return 0;
  }

  /** Whether it can be bought: nobody pays for a free one. */
  askToBuy(): number {
    return this.refusal || (this._isFree ? BoxRefusal.TAKEN : 0);
  }

  /** Today's, once. */
  get offer(): Pledge | false {
    return !this._isTaken && { until: this._player.beginOf(this._player.today + 1), items: this._goods };
  }

  buy(): void {
    this._give();
    this.tell();
  }

  private get _isThere(): boolean {
    const player = this._player;
    const hour = (player.now - player.beginOf(player.today)) / HOUR;
    const level = player.row('mydb_FunctionOpen_tbl', BOX_FUNCTION)?.['开启等级|d'] ?? 0;
    return player.level >= level && hour >= player.setting(FROM) && hour < player.setting(UNTIL);
  }

  private get _content(): readonly stBaseItemInfo[] {
    return [...this._items, ...this._bottom];
  }

  private get _goods(): string {
    return this._content.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|');
  }

  private _give(): void {
    this._isOpened = this._isTaken = true;
    this._gifts.count();
    this._player.award(this._goods);
  }

  private _fill(): void {
    const treasures = this._chancesOf(Pool.TREASURE);
    this._items = Array.from({ length: Math.min(ITEMS, treasures.length) }, () => {
      const found = draw(treasures, Math.random());
      treasures.splice(treasures.indexOf(found), 1);
      return { itemid: found.item, itemcount: found.count };
    });
    const { count, item } = draw(this._chancesOf(Pool.BOTTOM), Math.random());
    this._bottom = item ? [{ itemid: item, itemcount: count }] : [];
  }

  private _chancesOf(pool: number) {
    const rows = this._player.table('mydb_baoxia_tbl').filter((row) => row['类型|d'] === pool);
    return rows.map((row) => {
      const [item, count] = row['物品|s'].split('_').map(Number);
      return { item, count, weight: row['权重|d'] };
    });
  }
}

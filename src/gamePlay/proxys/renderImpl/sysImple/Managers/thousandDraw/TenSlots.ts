import type { Answer } from '#game';
import type { Chance, Player } from '#sample';
import { chancesOf, draw } from '#sample';

export const POINTS = 701178;
export const PRICE = 67206001; // 递出一叠千帖要用的千帖分
const OFFER = 67206002; // 领走一组之后，礼包还卖多少秒
export const GIFT = 67206061;
/** The pool of the bell that answers. */
const BELL = 3;
const HERO = 7;
const RARE = 3;
const SLOTS = 4;
const TEN = 10;
const NONE = -1;
export const Ret = { CLOSED: 1, SHORT: 2, EARLY: 3, FULL: 4, OVER: 5 } as const;
type Ten = readonly Chance[];

/** Ten draws each: the player keeps those of one slot, and with a gift once more. What they do here gives 0, or why it can't be. */
export class TenSlots {
  private readonly _chances = chancesOf(this._player, BELL);
  /** One of them is among each ten. */
  private readonly _heroes = this._chances.filter((chance) => this._qualityOf(chance) > RARE);
  private _slots: Ten[] = [];
  /** A fifth ten may take the place of one. */
  private _waiting: Ten | null = null;
  private _kept = NONE;
  private _hasGift = false;
  /** The second until which the gift is sold, once a slot was kept. */
  private _offerEnds = 0;

  /** `_endtime` is that of the event. */
  constructor(
    private readonly _player: Player,
    private readonly _endtime: () => number,
  ) {}

  get hasKept(): boolean {
    return this._kept !== NONE;
  }

  /** How often the player may still keep ten. */
  get choices(): number {
    return Number(!this.hasKept) + Number(this._hasGift);
  }

  get mayKeep(): boolean {
    return this._slots.length === SLOTS && this.choices > 0;
  }

  get state(): Answer<'28.241'> {
    const { _slots: slots, _waiting: waiting } = this;
    const told = (ten: Ten) => ({ item: ten.map(({ item }) => item), operItems: ten.map(({ count }) => count) });
    return {
      infos: slots.map(told),
      newinfo: waiting ? told(waiting) : undefined,
      receive: this._kept,
      count: slots.length,
      time: this._offerEnds,
      buygift: this._hasGift,
    };
  }

  /** Of all that were drawn; '' before the first. */
  get best(): string {
    const worth = (ten: Ten): number => ten.reduce((sum, prize) => sum + 10 ** this._qualityOf(prize), 0);
    const all = [...this._slots, ...(this._waiting ? [this._waiting] : [])];
    return itemsOf(all.sort((a, b) => worth(b) - worth(a))[0] ?? []);
  }

  draw(): number {
    if (this.hasKept) return Ret.OVER;
    if (!this._player.pay(`${POINTS}_${this._player.setting(PRICE)}`)) return Ret.SHORT;
    const ten = Array.from({ length: TEN }, (_, i) => draw(i ? this._chances : this._heroes, Math.random()));
    if (this._slots.length < SLOTS) this._slots.push(ten);
    else this._waiting = ten;
    return 0;
  }

  replace(pos: number): number {
    if (!this._waiting || !this._slots[pos]) return Ret.EARLY;
    this._slots[pos] = this._waiting;
    this._waiting = null;
    return 0;
  }

  keep(pos: number): number {
    const player = this._player;
    const ten = this._slots[pos];
    if (!ten || this._slots.length < SLOTS) return Ret.EARLY;
    if (!this.mayKeep) return Ret.OVER;
    if (!player.hasRoomFor(itemsOf(ten))) return Ret.FULL;
    if (this.hasKept) this._hasGift = false;
    this._kept = pos;
    this._waiting = null;
    // Nobody waits for a gift that was bought already.
    this._offerEnds = player.sells(GIFT) ? Math.min(this._endtime(), player.now + player.setting(OFFER)) : 0;
    player.award(itemsOf(ten));
    return 0;
  }

  /** A gift begins all anew, once ten were kept. */
  reset(): number {
    if (!this._hasGift || !this.hasKept) return Ret.OVER;
    this.empty();
    return 0;
  }

  empty(): void {
    this._slots = [];
    this._waiting = null;
    this._kept = NONE;
    this._hasGift = false;
    this._offerEnds = 0;
  }

  /** Until when the gift is sold; 0 when it isn't. */
  get giftEnds(): number {
    const isOver = this._offerEnds > 0 && this._player.now >= this._offerEnds;
    return this._hasGift || isOver ? 0 : this._offerEnds || this._endtime();
  }

  takeGift(): void {
    this._hasGift = true;
  }

  /** 0 for what is no hero. */
  private _qualityOf({ item }: Chance): number {
    const row = this._player.row('mydb_item_base_tbl_utf8', item);
    return row?.['type|d'] === HERO ? row['quality|d'] + 1 : 0;
  }
}

const itemsOf = (ten: Ten): string => ten.map(({ count, item }) => `${item}_${count}`).join('|');

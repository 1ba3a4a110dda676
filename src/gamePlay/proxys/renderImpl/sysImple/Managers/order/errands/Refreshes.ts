/*
 * Charges for new deals of the board and triggers them, one at a time or as a search that repeats
 * until a wanted quality waits. Both ways first ask whether the board has room, so nothing is
 * charged while every place is under way. The counter `used` is raised here, but whoever owns this
 * object has to reset it each day.
 */
import type { Player } from '#sample';
import { JADE } from '#sample';
import { Refresh } from '../orderRules';
import type { Errands } from './Errands';

const FREE_A_DAY = 267; // 跑商每日免费刷新次数
const PRICE = 268; // 跑商付费刷新一次的鸣玉
const TICKET = 269; // 跑商刷新用的道具
/** Those that one automatic request may take. */
const MOST = 20;
const Refusal = { NO_FREE: 1, NO_JADE: 2, NO_TICKET: 3, NONE_WAITING: 4 } as const;
const Auto = { DONE: 0, NO_TICKET: 2, NO_JADE: 3, NONE_CAME: 4, NONE_WAITING: 5 } as const;

/** Players have other errands dealt: for free, for a ticket or for jade. */
export class Refreshes {
  /** Free ones of today. */
  used = 0;

  constructor(
    private readonly _player: Player,
    private readonly _errands: Errands,
  ) {}

  refresh(kind: number): number {
    if (!this._errands.hasRoom) return Refusal.NONE_WAITING;
    const refusal = this._pay(kind);
    if (!refusal) this._deal(kind);
    return refusal;
  }

  /** Until one of this quality comes. Whatever is left pays first. */
  search(quality: number, usesJade: boolean): number {
    if (!this._errands.hasRoom) return Auto.NONE_WAITING;
    const player = this._player;
    const price = player.setting(PRICE);
    // Jade is only added up in the loop and paid after it, so each round checks the stock against
    // the debt too: at a price of 20, the third jade deal needs 60 in hand.
    let owed = 0;
    let code: number = Auto.NONE_CAME;
    for (let i = 0; i < MOST && code === Auto.NONE_CAME; i++) {
      const kind = this._cheapest();
      const isForJade = kind === Refresh.BY_YB;
      if (isForJade && !usesJade) code = Auto.NO_TICKET;
      else if (isForJade ? player.count(JADE) < owed + price : this._pay(kind)) code = Auto.NO_JADE;
      else {
        if (isForJade) owed += price;
        // The deal comes before the look at the board, so a good errand that waited already
        // doesn't end the search; the first deal replaces it.
        this._deal(kind);
        if (this._errands.hasWaiting(quality)) code = Auto.DONE;
      }
    }
    // Players read one sum, not twenty prices.
    if (owed) player.pay(`${JADE}_${owed}`);
    return code;
  }

  private _deal(kind: number): void {
    this._errands.deal(kind);
    this._player.did('orderRefresh');
  }

  private _cheapest(): number {
    if (this.used < this._player.setting(FREE_A_DAY)) return Refresh.FREE;
    return this._player.count(this._player.setting(TICKET)) ? Refresh.BY_ITEM : Refresh.BY_YB;
  }

  private _pay(kind: number): number {
    const player = this._player;
    if (kind === Refresh.FREE && this.used >= player.setting(FREE_A_DAY)) return Refusal.NO_FREE;
    // Counted only after the limit was checked, so a refused request uses up nothing.
    if (kind === Refresh.FREE) this.used++;
    if (kind === Refresh.BY_ITEM && !player.pay(`${player.setting(TICKET)}_1`)) return Refusal.NO_TICKET;
    return kind === Refresh.BY_YB && !player.pay(`${JADE}_${player.setting(PRICE)}`) ? Refusal.NO_JADE : 0;
  }
}

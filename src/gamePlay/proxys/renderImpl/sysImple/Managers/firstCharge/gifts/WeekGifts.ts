import type { Player } from '#sample';
import { ChargeRet } from './ChargeRet';

/** Days that an edition runs. What was paid for can be claimed to its end. */
const EDITION = 14;

/** Gifts for seven days of logins after a payment, some for small ones and more for large ones. */
export class WeekGifts {
  private readonly _rows = this._player.table('mydb_qirihaoli_tbl');
  private readonly _claimed = new Map<number, Set<number>>();
  private _edition = 1;
  private _begun = this._player.today;
  private _paid = 0;
  private _logins = 0;

  constructor(private readonly _player: Player) {}

  tell(): void {
    const infos = this._tracks().map((type) => ({
      type,
      needyb: this._daysOf(type)[0]['需求充值元宝数量|d'],
      realyb: this._paid,
      logindays: this._logins,
      bitlog: this.bitsOf(type),
    }));
    this._player.send('13.43', { ver: this._edition, infos });
  }

  /** A bit for each day whose gift was claimed. */
  bitsOf(type: number): number {
    return [...this._gotOf(type)].reduce((sum, day) => sum + 2 ** day, 0);
  }

  /** The first edition comes once, the others follow each other. */
  startDay(): void {
    if (!this._isOver()) return;
    // What has opened no gifts yet counts on.
    if (this._tracks().some((type) => this._isPaid(type))) this._paid = 0;
    const last = Math.max(...this._rows.map((row) => row['期数|d']));
    this._edition = this._edition < last ? this._edition + 1 : 2;
    this._begun = this._player.today;
    this._logins = 0;
    this._claimed.clear();
  }

  logIn(): void {
    this._logins++;
    this.tell();
  }

  pay(money: number): void {
    this._paid += money;
  }

  claim(type: number, day: number): number {
    const row = this._daysOf(type).find((each) => each['累计登陆天数|d'] === day);
    if (!row || this._logins < day) return ChargeRet.TOO_EARLY;
    if (this._paid < row['需求充值元宝数量|d']) return ChargeRet.TOO_LITTLE;
    if (this._gotOf(type).has(day)) return ChargeRet.CLAIMED;
    this._gotOf(type).add(day);
    this._player.award(row['奖励|s']);
    return ChargeRet.DONE;
  }

  private _tracks(): number[] {
    return [...new Set(this._rows.filter((row) => row['期数|d'] === this._edition).map((row) => row['累充类型|d']))];
  }

  private _daysOf(type: number) {
    return this._rows.filter((row) => row['期数|d'] === this._edition && row['累充类型|d'] === type);
  }

  private _gotOf(type: number): Set<number> {
    const got = this._claimed.get(type) ?? new Set();
    this._claimed.set(type, got);
    return got;
  }

  /** Nobody loses a gift that is paid for. */
  private _isOver(): boolean {
    if (this._player.today - this._begun < EDITION) return false;
    return this._tracks().every((type) => !this._isPaid(type) || this._gotOf(type).size === this._daysOf(type).length);
  }

  private _isPaid(type: number): boolean {
    return this._paid >= this._daysOf(type)[0]['需求充值元宝数量|d'];
  }
}

import type { Player } from '#sample';
import { postOf } from '#sample';
import { DayChargeType } from '../DayChargeType';
import { ChargeRet } from './ChargeRet';

/** Gifts for what was paid today, and for days with payments. */
export class DayGifts {
  private readonly _gifts = this._player.table('mydb_meirichongzhi_tbl');
  private readonly _got = new Set<number>();
  private _today = 0;
  /** Those with a payment, and how many of them count for this round. */
  private readonly _paid = new Set<number>();
  private _days = 0;

  constructor(private readonly _player: Player) {}

  tell(): void {
    this._player.send('50.11', { money: this._today, days: this._days, got: [...this._got] });
  }

  startDay(): void {
    this._mailRest();
    const days = this._gifts.filter((row) => row['类型|d'] === DayChargeType.DAYS);
    // The last gift begins the days anew.
    const isRound = days.every((row) => this._got.has(row['序号|d']));
    for (const row of this._gifts)
      if (isRound || row['类型|d'] === DayChargeType.TODAY) this._got.delete(row['序号|d']);
    // Days beyond it count for the next round.
    if (isRound) this._days -= Math.max(...days.map((row) => row['时间要求|d']));
    this._today = 0;
  }

  pay(money: number, day: number): void {
    if (!this._paid.has(day)) this._days++;
    this._paid.add(day);
    if (day === this._player.today) this._today += money;
  }

  /** What the day's gifts still ask for. */
  get lacks() {
    return this._gifts
      .filter((row) => row['类型|d'] === DayChargeType.TODAY)
      .map((row) => ({ money: row['需求元宝|d'] - this._today, items: row['奖励|s'] }));
  }

  claim(type: number, order: number): void {
    const row = this._gifts.find((each) => each['类型|d'] === type && each['档位|d'] === order);
    if (!row) return;
    const isReached = type === DayChargeType.TODAY ? this._today >= row['需求元宝|d'] : this._days >= row['时间要求|d'];
    const id = row['序号|d'];
    if (!isReached || this._got.has(id)) {
      this._player.result('13.44', isReached ? ChargeRet.CLAIMED : ChargeRet.TOO_LITTLE);
      return;
    }
    this._got.add(id);
    this._player.award(row['奖励|s']);
    this.tell();
  }

  /** What the day's payments have earned and nobody has claimed. */
  private _mailRest(): void {
    const items = this._gifts
      .filter((row) => row['类型|d'] === DayChargeType.TODAY && this._today >= row['需求元宝|d'])
      .filter((row) => !this._got.has(row['序号|d']))
      .map((row) => row['奖励|s'])
      .join('|');
    if (!items) return;
    postOf(this._player).send(this._player, {
      title: '每日充值',
      text: '充值那天的礼还没领，随信送到。',
      items,
    });
  }
}

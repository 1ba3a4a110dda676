/*
 * Keeps one player's lamp card through an event: whether it was bought and which nights' gifts
 * were taken. Buying the card makes each night up to the event's current day due, and `light`
 * hands out one such night at a time. When the event is over, gifts still due go out by post and
 * both states are cleared for the next one.
 */
import type { Player, Pledge } from '#sample';
import { event, postOf } from '#sample';
import { StarRet } from './StarRet';

const NIGHTS = 107;
const CARD = 67004003; // 点亮七夜星灯的充值编号

/** A card lights seven lamps, a gift a night. */
export class StarLamps {
  private readonly _nights = this._player.table('mydb_zhanxingzhouka_tbl');
  private _hasCard = false;
  /** Nights whose gift was taken, as bits. */
  private _taken = 0;
  private readonly _event = event(this._player, this._type, NIGHTS, {
    waits: () => this._nights.some((row) => this._isDue(row['天数|d'])),
    over: () => this._end(),
  });

  constructor(
    private readonly _player: Player,
    private readonly _type: number,
  ) {}

  get state() {
    return { weekcard: this._hasCard, weeklog: this._taken, day: this._event.day };
  }

  isCard(recharge: number): boolean {
    return recharge === this._player.setting(CARD);
  }

  /** Once in each event. */
  get offer(): Pledge | false {
    const nights = this._nights.filter((row) => row['天数|d'] <= this._event.day).map((row) => row['奖励|s']);
    return this._event.id > 0 && !this._hasCard && { until: this._event.endtime, items: nights.join('|') };
  }

  buyCard(): void {
    this._hasCard = true;
  }

  /** The gift of a night, or the code of a refusal. */
  light(night: number): string | number {
    const row = this._nights.find((each) => each['天数|d'] === night);
    if (!row) return StarRet.UNMET;
    if (!this._hasCard) return StarRet.NO_CARD;
    if (this._isTaken(night)) return StarRet.HAD;
    if (night > this._event.day) return StarRet.UNMET;
    // Night 1 is bit 0, so taking nights 1 and 3 leaves 1 + 4 = 5. The bit is what makes a second
    // call for the same night end in `HAD`.
    this._taken |= 1 << (night - 1);
    this._player.gain(row['奖励|s']);
    return row['奖励|s'];
  }

  private _isTaken(night: number): boolean {
    return ((this._taken >>> (night - 1)) & 1) === 1;
  }

  private _isDue(night: number): boolean {
    return this._hasCard && night <= this._event.day && !this._isTaken(night);
  }

  /** What is left was paid for. */
  private _end(): void {
    // Must be gathered before the card and the bits are cleared below, since `_isDue` reads both.
    // Without a card nothing is due and no letter goes out.
    const items = this._nights.flatMap((row) => (this._isDue(row['天数|d']) ? row['奖励|s'] : [])).join('|');
    const text = '星灯已经收起，你还没领的几夜，随信送到。';
    if (items) postOf(this._player).send(this._player, { title: '七夜星灯', text, items });
    this._hasCard = false;
    this._taken = 0;
  }
}

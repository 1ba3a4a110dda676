import type { Player } from '#sample';
import { isUnlocked, JADE, postOf } from '#sample';
import { needs } from '../wheelRules';
import { OwnWheel } from './OwnWheel';
import type { WheelWins } from './WheelWins';

export const WHEEL_FUNCTION = 45;
/** Codes of "2.45". */
export const WheelRefusal = { CLOSED: 1, TOO_FEW: 2, CLAIMED: 4 } as const;
const POINTS = 701031;
/** Seconds until the slots are filled anew for free. */
const REST = 8 * 3600;
/** Points that each turn brings, by wheel. */
const EARNED = [10, 20, 20];
const MANY = 10;

/** What a player does at the wheels, and what their luck opens. What they ask for returns the code of a refusal, or 0. */
export class WheelHall {
  private readonly _boxes = this._player.table('mydb_zhuanpanjifen_tbl');
  private readonly _wheels = needs.map((_, type) => new OwnWheel(this._player, type));

  constructor(
    private readonly _player: Player,
    private readonly _wins: WheelWins,
  ) {}

  tell(): void {
    this._player.send('2.42', { infos: this._wheels.map(({ info }) => info) });
    this._tellPoints();
  }

  tellEach(): void {
    for (const wheel of this._wheels) this._tell(wheel);
  }

  /** Null while this wheel is closed to the player. */
  find(type: number): OwnWheel | null {
    const wheel = this._wheels[type];
    return wheel && isUnlocked(this._player, needs[wheel.type] || WHEEL_FUNCTION) ? wheel : null;
  }

  turn(wheel: OwnWheel, isSingle: boolean): number {
    const player = this._player;
    const [row] = wheel.band;
    if (!isSingle && player.vip.level < row['多抽vip限制|d']) return WheelRefusal.CLOSED;
    if (!player.pay(row[isSingle ? '单次消耗|s' : '多次消耗|s'])) return WheelRefusal.TOO_FEW;
    const times = isSingle ? 1 : MANY;
    const won = Array.from({ length: times }, () => wheel.turn());
    this._wins.add(
      wheel.type,
      won.map((item) => Number(item.split('_')[0])),
    );
    player.gain(`${POINTS}_${EARNED[wheel.type] * times}`);
    player.did('wheel', times);
    player.send('2.45', { thetype: isSingle ? 0 : 1, gotitems: won.flatMap((item) => player.gain(item)) });
    this._wins.tellEverybody();
    this._tellPoints();
    this._tell(wheel);
    return 0;
  }

  /** For free now and then, else for jade that the player has agreed to. */
  refill(wheel: OwnWheel, isAgreed: boolean): number {
    const isFree = wheel.freeAt <= this._player.now;
    // It was meant as free: the client learns the price, and asks.
    if (!isFree && !isAgreed) {
      this._tell(wheel);
      return 0;
    }
    if (!isFree && !this._player.pay(`${JADE}_${wheel.band[0]['刷新消耗元宝|d']}`)) return WheelRefusal.TOO_FEW;
    if (isFree) wheel.freeAt = this._player.now + REST;
    wheel.fill();
    this._tell(wheel);
    return 0;
  }

  openBox(wheel: OwnWheel, place: number): number {
    const row = this._boxes.find((each) => each['前端索引|d'] === place && each['类型|d'] === wheel.type);
    if (!row || !this._isReady(row)) return WheelRefusal.CLAIMED;
    wheel.boxes |= 1 << row['索引|d'];
    this._player.award(row['道具|s']);
    this._tell(wheel);
    return 0;
  }

  /** Luck is counted for a week. Boxes that it has opened and nobody took come by mail. */
  startWeek(): void {
    const items = this._boxes.filter((row) => this._isReady(row)).map((row) => row['道具|s']);
    if (items.length)
      postOf(this._player).send(this._player, {
        title: '转轮',
        text: '上周的手气箱还没打开，随信送到。',
        items: items.join('|'),
      });
    for (const wheel of this._wheels) Object.assign(wheel, { luck: 0, boxes: 0 });
    this.tellEach();
  }

  pass(): void {
    for (const wheel of this._wheels.filter(({ freeAt }) => freeAt && freeAt <= this._player.now)) {
      wheel.freeAt = 0;
      this._tell(wheel);
    }
  }

  private _isReady(row: (typeof this._boxes)[number]): boolean {
    const wheel = this._wheels[row['类型|d']];
    return wheel.luck >= row['幸运值|d'] && ((wheel.boxes >> row['索引|d']) & 1) === 0;
  }

  private _tell(wheel: OwnWheel): void {
    this._player.send('2.43', wheel.info);
  }

  private _tellPoints(): void {
    this._player.send('2.46', { thepoint: this._player.count(POINTS) });
  }
}

/*
 * Keeps the state of one wheel for one player: the order of its prizes, the luck, the opened boxes
 * and the time of the next free refresh. fill mixes the slots, turn draws a prize and adds luck,
 * and info packs it all for the client. Paying and sending are left to the caller.
 */
import type { Player } from '#sample';
import { draw, takeOne } from '#sample';
import { RAREST, wheelChances } from '../wheelRules';

/** Luck that each turn brings. */
const LUCK = 10;
const SLOTS = 8;

/** A wheel of one player. */
export class OwnWheel {
  /** Places of the table, by slot. */
  private _order: number[] = [];
  /**
   * Once set, the rarest prize is sent with limit, until fill clears it.
   */
  private _isRareWon = false;
  freeAt = 0;
  luck = 0;
  boxes = 0;

  constructor(
    private readonly _player: Player,
    readonly type: number,
  ) {
    this.fill();
  }

  get band() {
    const rows = this._player.table('mydb_zhuanpanwupin_tbl').filter((row) => row['类型|d'] === this.type);
    // The first row that reaches the player's level decides; above the last one, the last band
    // stays in use.
    const level = rows.find((row) => row['等级|d'] >= this._player.level)?.['等级|d'] ?? rows.at(-1)!['等级|d'];
    return rows.filter((row) => row['等级|d'] === level).sort((a, b) => a['位置|d'] - b['位置|d']);
  }

  fill(): void {
    const rest = Array.from({ length: SLOTS }, (_, i) => i);
    // _order maps a slot to a place in the band, so a new band changes the prizes but not their
    // arrangement.
    this._order = Array.from({ length: SLOTS }, () => takeOne(rest));
    this._isRareWon = false;
  }

  /** "209102_1" */
  turn(): string {
    const odds = this._player.table('mydb_zhuanpanjiangliyulan_tbl').filter((row) => row['类型|d'] === this.type);
    const chances = wheelChances(
      this.band.map((row) => row['道具|s']),
      odds.map((row) => row['概率|d']),
      this._isRareWon,
    );
    const prize = draw(chances, Math.random());
    if (prize === chances[RAREST]) this._isRareWon = true;
    this.luck += LUCK;
    return `${prize.item}_${prize.count}`;
  }

  get info() {
    const { band } = this;
    const items = this._order.map((place) => {
      const [itemid, intemcount] = band[place]['道具|s'].split('_').map(Number);
      return { itemid, intemcount, limit: place === RAREST && this._isRareWon };
    });
    // A time that has passed is sent as 0, which the client reads as free.
    const addfreetime = this.freeAt > this._player.now ? this.freeAt : 0;
    return {
      zhuanpantype: this.type,
      zhuanpans: { items, addfreetime, luckpoint: this.luck, luckboxstate: this.boxes },
    };
  }
}

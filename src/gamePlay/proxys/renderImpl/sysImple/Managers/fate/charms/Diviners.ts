/*
 * Plays the diviners' table for one player: draws are paid for in gold and lie there until they
 * are sold or moved to the bag. Requests enter at ask, which first compares what the caller saw
 * with the table, then draws, calls the next diviner or clears places. These steps share the
 * current diviner and the drawn kinds, which tell sends in full. A request returns 0 or the code
 * of its refusal.
 */
import type { Player } from '#sample';
import { Coin, draw, numbers, once, summed } from '#sample';
import { PASSES_ON, seenBy } from '../divinerPools';
import type { CharmBag } from './CharmBag';

export const CAPACITY = 80; // 运势行囊的容量
/** Operations of the diviners, and their results. */
const Act = { DIVINE: 0, GET_LUCK: 1, GET_BACK: 2, SELL: 3, CRAZY: 4 } as const;
const Omen = { WRONG: 1, TOO_DEAR: 2, FULL: 3, BAG_FULL: 4 } as const;
const TABLE = 20;
const AT_ONCE = 10;

/** Diviners, each of whom draws charms of a quality of their own. */
export class Diviners {
  private readonly _rows = this._player.table('mydb_zhanbu_tbl');
  private readonly _kinds = this._bag.rows
    .filter((row) => row['等级|d'] === 1)
    .map((row) => ({
      id: row['索引|d'],
      quality: this._bag.qualityOf(row['索引|d']),
      isFairy: !!row['是否为仙术运势|d'],
    }));
  private readonly _pools = this._rows.map((each) => seenBy(each['品质|d'], this._kinds));
  /**
   * Counts from 1, so its own row is at _diviner - 1 and the next one's at _diviner.
   */
  private _diviner = 1;
  private _drawn: number[] = [];

  constructor(
    private readonly _player: Player,
    private readonly _bag: CharmBag,
  ) {}

  ask(act: number, places: readonly number[], seen: readonly number[]): number {
    const bag = this._bag;
    // What lay there has gone, and something else has moved up.
    if (seen.some((kind, i) => this._drawn[places[i]] !== kind)) return Omen.WRONG;
    if (act === Act.DIVINE) return this._divine(1);
    if (act === Act.CRAZY) return this._divine(AT_ONCE);
    if (act === Act.GET_LUCK) return this._callNext();
    if (act === Act.SELL)
      return this._clear(places, (kinds) =>
        this._player.award(
          summed(kinds.map((kind) => bag.rowOf({ baseId: kind, level: 1 })!['出售获取资源|s']).join('|')),
        ),
      );
    if (act !== Act.GET_BACK) return Omen.WRONG;
    // What has no room stays on the table.
    const room = Math.max(0, this._player.setting(CAPACITY) - bag.all.size);
    const code = this._clear(places.slice(0, room), (kinds) => {
      bag.lay(kinds.map((kind) => bag.make(kind)));
      bag.tell();
    });
    return places.length > room ? Omen.BAG_FULL : code;
  }

  tell(): void {
    this._player.send('3.67', {
      diviner: this._diviner,
      items: this._drawn.map((itemid) => ({ itemid, itemcount: 1 })),
    });
  }

  /** All of them are one payment: its message tells what they cost together. */
  private _divine(times: number): number {
    if (this._drawn.length >= TABLE) return Omen.FULL;
    const means = this._player.count(Coin.GOLD);
    let price = 0;
    let count = 0;
    while (count < times && this._drawn.length < TABLE) {
      const [[, next]] = numbers(this._rows[this._diviner - 1]['占卜花费|s']);
      // Nothing is paid inside the loop, so the sum is held against the gold counted before it:
      // with 1000 gold and draws at 300, three pass and the fourth would need 1200.
      if (price + next > means) break;
      price += next;
      count++;
      this._drawn.push(draw(this._pools[this._diviner - 1], Math.random()).item);
      // After the last diviner the turn wraps to the first: of five, 5 % 5 + 1 is 1.
      this._diviner = Math.random() < PASSES_ON ? (this._diviner % this._rows.length) + 1 : 1;
    }
    if (!count) return Omen.TOO_DEAR;
    this._player.pay(`${Coin.GOLD}_${price}`);
    this._player.did('divine', count);
    return 0;
  }

  private _callNext(): number {
    const next = this._rows[this._diviner];
    if (!next?.['开运花费|s']) return Omen.WRONG;
    if (!this._player.pay(next['开运花费|s'])) return Omen.TOO_DEAR;
    this._diviner++;
    return 0;
  }

  /**
   * Places index the table as it was, so the kinds are read before the filter moves the rest up;
   * take runs only with at least one kind.
   */
  private _clear(places: readonly number[], take: (kinds: readonly number[]) => void): number {
    const chosen = once(places).filter((place) => this._drawn[place] !== undefined);
    if (!chosen.length) return Omen.WRONG;
    const kinds = chosen.map((place) => this._drawn[place]);
    this._drawn = this._drawn.filter((_, place) => !chosen.includes(place));
    take(kinds);
    return 0;
  }
}

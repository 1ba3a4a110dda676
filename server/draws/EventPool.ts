import { DrawCount } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/summon/DrawCount';
import type { Player } from '../Player';
import type { Chance } from './draw';
import { draw } from './draw';
import type { Pool } from './pools';
import { DrawRefusal, drawnFrom, giveDrawn, payDraws, poolOf, priceOf, refuseDraw } from './pools';
import { Retold } from './Retold';

const HERO = 7;

interface PoolRules {
  isOpen(): boolean;
  /** What is drawn with so many chances of all. */
  chances(type: number): readonly Chance[];
  /** What comes at the latest with the draw of this number. */
  sure(type: number): { readonly item: number; readonly after: number } | null;
  /** Draws that can still be paid in jade today. */
  jadeLeft?(): number;
  /** Draws that are left today, if those are limited. */
  left?(): number;
}

/** Draws of an event: a free one a day, then for items, then for jade. What was wished for comes at the latest after so many. */
export class EventPool {
  /** Of today. */
  free = 0;
  jade = 0;
  /** Since what was wished for last came. */
  since = 0;
  private readonly _results: Retold;

  constructor(
    private readonly _player: Player,
    private readonly _rules: PoolRules,
  ) {
    this._results = new Retold(_player);
  }

  login(): void {
    this._results.tellAgain();
  }

  newDay(): void {
    this.free = this.jade = 0;
  }

  reset(): void {
    this.newDay();
    this.since = 0;
  }

  /** The player holds what one draw takes. */
  hasItems(type: number): boolean {
    const pool = poolOf(this._player, type);
    const { each, item } = pool ? priceOf(pool) : { each: 0, item: 0 };
    return item > 0 && this._player.count(item) >= each;
  }

  /** Gives how many were drawn; `tell` says how it stands now, before the result shows. */
  draw(type: number, counttype: number, autosacrifice: boolean, tell: (draws: number) => void): void {
    const { _player: player } = this;
    const pool = poolOf(player, type);
    if (!pool || !Object.values<number>(DrawCount).includes(counttype)) return;
    const draws = counttype === DrawCount.BATCH ? this._batchOf(pool) : counttype === DrawCount.TEN ? 10 : 1;
    const code = this._refusalOf(pool, draws) || this._pay(pool, draws);
    if (code) {
      refuseDraw(player, code);
      return;
    }
    const prizes = Array.from({ length: draws }, () => this._next(type));
    giveDrawn(player, prizes, autosacrifice);
    player.did('summonTimes', draws);
    tell(draws);
    const told = drawnFrom(type, draws, prizes, counttype === DrawCount.BATCH);
    this._results.tell((parm5) => player.send('2.6', { ...told, parm5 }));
  }

  /** As many as the player can pay at once. */
  private _batchOf(pool: Pool): number {
    const { coin, each, item, price } = priceOf(pool);
    const held = Math.floor(this._player.count(item) / each);
    const bought = Math.min(this._rules.jadeLeft?.() ?? 0, Math.floor(this._player.count(coin) / price));
    return Math.max(1, Math.min(pool['最大批量次数|d'], held || bought));
  }

  private _refusalOf(pool: Pool, draws: number): number {
    if (!this._rules.isOpen()) return DrawRefusal.OVER;
    const { heroes, heroPlaces } = this._player;
    const isHeroes = this._rules.chances(pool['召唤类型|d']).some(({ item }) => this._isHero(item));
    if ((this._rules.left?.() ?? draws) < draws) return DrawRefusal.CAPPED;
    return isHeroes && heroPlaces.size - heroes.size < draws ? DrawRefusal.NO_PLACE : 0;
  }

  private _isHero(item: number): boolean {
    return this._player.row('mydb_item_base_tbl_utf8', item)?.['type|d'] === HERO;
  }

  private _pay(pool: Pool, draws: number): number {
    if (draws === 1 && this.free < pool['免费次数|d']) {
      this.free++;
      return 0;
    }
    const { each, item } = priceOf(pool);
    const isJade = this._player.count(item) < each * draws;
    if (isJade && draws > (this._rules.jadeLeft?.() ?? 0)) return DrawRefusal.NO_ITEMS;
    const code = payDraws(this._player, pool, draws);
    if (!code && isJade) this.jade += draws;
    return code;
  }

  private _next(type: number): Chance {
    const sure = this._rules.sure(type);
    this.since++;
    const isDue = sure && this.since >= sure.after;
    const prize = isDue ? { item: sure.item, count: 1, weight: 0 } : draw(this._rules.chances(type), Math.random());
    if (prize.item === sure?.item) this.since = 0;
    return prize;
  }
}

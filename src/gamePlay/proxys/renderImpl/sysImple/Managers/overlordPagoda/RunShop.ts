import type { Player, Row } from '#sample';
import { once, oneOf } from '#sample';
import { eGongFaEffect } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eGongFaEffect';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { copiesToRise, MOST_WISHES, ShopResult, soldFor } from './pagodaRules';
import type { RunHero } from './runFighters';
import { formOf, priceOf } from './runFighters';

interface Offer {
  readonly baseid: number;
  readonly pos: number;
  /** How often it can still be bought. */
  sellnum: number;
}

export interface BagChange {
  readonly heros: readonly RunHero[];
  readonly del: readonly RunHero[];
}

/** Coins that each season begins with: six heroes of five stars, and one more. */
const PURSE = 800;
const REFRESHES = 10;
const OFFERS = 8;
/** How often an offer comes from the wishes. */
const WISHED = 0.35;
/** No hero of the player's own has such an id. */
const FIRST_ID = 1_500_000_000;

/** What a player has bought for the run, and what is for sale. */
export class RunShop {
  coins = PURSE;
  refreshes = REFRESHES;
  /** What the privilege has added today. */
  private _added = 0;
  wishes: readonly number[] = [];
  readonly bag = new Map<number, RunHero>();
  private _range: readonly number[] = [];
  private _offers: Offer[] = [];
  private _lastId = FIRST_ID;
  private readonly _pool: readonly Row<'mydb_cardobj_tbl'>[];

  constructor(
    private readonly _player: Player,
    /** The stars that the floor reached has opened, the lowest first. */
    private readonly _open: () => readonly number[],
  ) {
    this._pool = _player.table('mydb_cardobj_tbl').filter((row) => row['霸者之塔英雄币|d'] > 0);
    this.begin();
  }

  /** A new season: all is gone but the wishes. */
  begin(): void {
    this.coins = PURSE + this._player.technique(eGongFaEffect.GFE_BAZHE_COINUP);
    this.refreshes = REFRESHES + this._added;
    this.bag.clear();
    this._range = [];
    this._fill();
  }

  newDay(): void {
    this._added = this._player.privilege(eTeQuanType.ETQT_OVERLOARDPAGODA_SHOP_REFRESH);
    this.refreshes = Math.max(this.refreshes, REFRESHES + this._added);
  }

  /** Whether a privilege that was just bought has brought refreshes. */
  catchUp(): boolean {
    const more = this._player.privilege(eTeQuanType.ETQT_OVERLOARDPAGODA_SHOP_REFRESH) - this._added;
    if (more <= 0) return false;
    this._added += more;
    this.refreshes += more;
    return true;
  }

  get state() {
    const { coins: resval, refreshes: refreshnum, wishes } = this;
    const heros = this._offers.map((offer) => ({ ...offer, onlyid: 0 }));
    return { wishhero: [...wishes], refreshrange: this._stars, heros, resval, refreshnum };
  }

  wish(signs: readonly number[]): void {
    const known = once(signs).filter((sign) => this._pool.some((row) => row['英雄标识|d'] === sign));
    this.wishes = known.slice(0, MOST_WISHES);
  }

  draw(stars: readonly number[]): void {
    this._range = stars;
  }

  refresh(): number {
    if (this.refreshes <= 0) return ShopResult.NO_REFRESH;
    this.refreshes--;
    this._fill();
    return ShopResult.DONE;
  }

  /** Enough of the same become one of the next tier. Gives why not, or what has changed; who `stands` keeps its id. */
  buy(pos: number, baseid: number, stands: (onlyid: number) => boolean): number | BagChange {
    // The shelf may have changed since the player saw it.
    const offer = this._offers.find((each) => each.pos === pos && each.baseid === baseid);
    if (!offer || offer.sellnum <= 0) return ShopResult.GONE;
    const price = priceOf(this._player, offer);
    if (this.coins < price) return ShopResult.POOR;
    let hero: RunHero = { onlyid: ++this._lastId, baseid: offer.baseid };
    if (this._done.has(this._signOf(hero))) return ShopResult.HIGHEST;
    this.bag.set(hero.onlyid, hero);
    const del: RunHero[] = [];
    for (let next = this._above(hero); next; next = this._above(hero)) {
      const copies = this._copiesOf(hero);
      const needed = copiesToRise(priceOf(this._player, hero), priceOf(this._player, { baseid: next }));
      if (copies.length < needed) break;
      const stays = copies.find(({ onlyid }) => stands(onlyid)) ?? copies[0];
      for (const copy of copies) this.bag.delete(copy.onlyid);
      del.push(...copies.filter((copy) => copy !== stays));
      hero = { onlyid: stays.onlyid, baseid: next };
      this.bag.set(hero.onlyid, hero);
    }
    this.coins -= price;
    offer.sellnum--;
    return { heros: [hero], del };
  }

  sell(ids: readonly number[]): BagChange {
    const del = once(ids).flatMap((id) => this.bag.get(id) ?? []);
    for (const hero of del) {
      this.bag.delete(hero.onlyid);
      this.coins += soldFor(priceOf(this._player, hero));
    }
    return { heros: [], del };
  }

  /** Opened stars never leave the range. */
  private get _stars(): number[] {
    const open = this._open();
    return once([...open, ...this._range.filter((star) => open.includes(star))]);
  }

  private _signOf(hero: RunHero): number {
    return formOf(this._player, hero)?.['英雄标识|d'] ?? 0;
  }

  /** Who is there with all possible stars: one more is of no use. */
  private get _done(): ReadonlySet<number> {
    return new Set([...this.bag.values()].filter((hero) => !this._above(hero)).map((hero) => this._signOf(hero)));
  }

  /** The oldest first. */
  private _copiesOf({ baseid }: RunHero): RunHero[] {
    return [...this.bag.values()].filter((other) => other.baseid === baseid).sort((a, b) => a.onlyid - b.onlyid);
  }

  /** The same hero in the next tier; 0 is none. */
  private _above(hero: RunHero): number {
    const form = formOf(this._player, hero);
    const forms = this._pool.filter((row) => row['英雄标识|d'] === this._signOf(hero));
    const next = forms.filter((row) => row['星级|d'] > (form?.['星级|d'] ?? 0));
    return next.sort((a, b) => a['星级|d'] - b['星级|d'])[0]?.['英雄ID|d'] ?? 0;
  }

  /** Each star comes as often as any other, and nobody comes twice, or without need while others could come. */
  private _fill(): void {
    const { _done: done, _stars: stars, wishes } = this;
    const taken = new Set<number>();
    this._offers = Array.from({ length: OFFERS }, (_, pos) => {
      const star = oneOf(stars);
      const others = this._pool.filter((row) => row['星级|d'] === star && !taken.has(row['英雄标识|d']));
      const wanted = others.filter((row) => !done.has(row['英雄标识|d']));
      const free = wanted.length ? wanted : others;
      const wished = free.filter((row) => wishes.includes(row['英雄标识|d']));
      const row = oneOf(wished.length && Math.random() < WISHED ? wished : free);
      taken.add(row['英雄标识|d']);
      return { baseid: row['英雄ID|d'], pos, sellnum: 1 };
    });
  }
}

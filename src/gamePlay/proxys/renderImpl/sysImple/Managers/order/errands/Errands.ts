import type { Player, Row } from '#sample';
import { draw } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { GOOD, ORDERS, Refresh } from '../orderRules';

type OrderRow = Row<'mydb_waimaidingdan_tbl'>;

export interface Errand {
  readonly row: OrderRow;
  end: number;
  heroes: readonly number[];
}

const isWaiting = ({ heroes }: Errand): boolean => !heroes.length;

/** The errands that a player has been dealt, those under way included. */
export class Errands {
  private _all: readonly Errand[] = [];
  private readonly _rows = new Map(this._player.table('mydb_waimaidingdan_tbl').map((row) => [row['订单id|d'], row]));
  /** Those that a privilege has brought. */
  private _more = 0;

  constructor(private readonly _player: Player) {}

  get infos() {
    return this._all.map((errand) => ({
      nID: errand.row['订单id|d'],
      nSec: errand.end,
      heros: [...errand.heroes],
      nState: isWaiting(errand) ? 0 : 1,
    }));
  }

  get isEmpty(): boolean {
    return !this._all.length;
  }

  /** While all are under way there is nothing to deal. */
  get hasRoom(): boolean {
    return this.underWay.length < ORDERS + this._player.privilege(eTeQuanType.ETQT_TW_Q_O);
  }

  get underWay(): readonly Errand[] {
    return this._all.filter((errand) => !isWaiting(errand));
  }

  waiting(id: number): Errand | undefined {
    return this._all.find((errand) => errand.row['订单id|d'] === id && isWaiting(errand));
  }

  hasWaiting(quality: number): boolean {
    return this._all.some((errand) => isWaiting(errand) && errand.row['品质|d'] >= quality);
  }

  /** Those under way stay, and whatever else `stays`. */
  deal(kind: number, stays = (_errand: Errand): boolean => false): void {
    this._all = this._all.filter((errand) => !isWaiting(errand) || stays(errand));
    this._more = this._player.privilege(eTeQuanType.ETQT_TW_Q_O);
    while (this._all.length < ORDERS + this._more) this._add(kind);
  }

  /** What players are asked about before it goes doesn't go overnight. */
  startDay(): void {
    this.deal(Refresh.FREE, ({ row }) => row['品质|d'] >= GOOD);
  }

  /** Whoever buys the privilege has more at once: true when that is so. */
  grow(): boolean {
    const missing = this._player.privilege(eTeQuanType.ETQT_TW_Q_O) - this._more;
    if (missing <= 0) return false;
    this._more += missing;
    for (let i = 0; i < missing; i++) this._add(Refresh.FREE);
    return true;
  }

  remove(done: readonly Errand[]): void {
    this._all = this._all.filter((errand) => !done.includes(errand));
  }

  private _add(kind: number): void {
    this._all = [...this._all, { row: this._pick(kind), end: 0, heroes: [] }];
  }

  /** One that isn't there yet. */
  private _pick(kind: number): OrderRow {
    const kinds = this._player.table('mydb_waimaipinzhizu_tbl').filter((row) => row['刷新类型|d'] === kind);
    const group = draw(
      kinds.map((row) => ({ item: row['分组|d'], count: 1, weight: row['权重|d'] })),
      Math.random(),
    );
    const known = new Set(this._all.map(({ row }) => row['订单id|d']));
    const free = this._player
      .table('mydb_waimaidingdanzu_tbl')
      .filter((row) => row['分组|d'] === group.item && !known.has(row['订单id|d']));
    const chances = free.map((row) => ({ item: row['订单id|d'], count: 1, weight: row['权重|d'] }));
    return chances.length ? this._rows.get(draw(chances, Math.random()).item)! : this._pick(kind);
  }
}

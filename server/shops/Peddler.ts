import { takeOne } from '#src/game/orv/render/sysTools/utils/oneOf';
import type { Player, Row } from '../Player';
import { Sale } from './Counter';

interface Goods {
  readonly id: number;
  readonly row: Row<'mydb_shenmishangdian_tbl'>;
  isSold: boolean;
}

/** Offers a few things of `mydb_shenmishangdian_tbl`, one of each, to a player who is on the way. */
export class Peddler {
  private _goods: Goods[] = [];

  constructor(
    private readonly _player: Player,
    /** Whose goods, by that table. */
    private readonly _type: number,
    /** Where they go if not into the bag. */
    private readonly _give: (items: string) => void = (items) => _player.gain(items),
    /** Ids of goods come after it: several peddlers on one way must not share any. */
    private _last = 0,
  ) {}

  /** Brings so many things that haven't been there; those of before stay. */
  bring(count: number): void {
    const rows = this._player
      .table('mydb_shenmishangdian_tbl')
      .filter((row) => row['类型|d'] === this._type && row['开启等级|d'] <= this._player.level);
    for (let i = 0; i < count && rows.length; i++) {
      const row = takeOne(rows);
      this._goods.push({ id: ++this._last, row, isSold: false });
    }
  }

  /** As messages carry them; with `last` only so many that came last. */
  list(last = this._goods.length) {
    const shown = last ? this._goods.slice(-last) : [];
    return shown.map(({ id, isSold, row }) => ({ i64Id: id, nIndex: row['索引ID|d'], bBuy: isSold }));
  }

  /** Gives one of `Sale`, and what was sold. */
  sell(id: number): { readonly code: number; readonly items: string } {
    const goods = this._goods.find((each) => each.id === id);
    if (!goods) return { code: Sale.MISSING, items: '' };
    const { '物品和数量|s': items, '货币数量|d': price, '货币类型|d': coin } = goods.row;
    if (goods.isSold) return { code: Sale.SOLD_OUT, items: '' };
    if (!this._player.pay(`${coin}_${price}`)) return { code: Sale.TOO_DEAR, items: '' };
    goods.isSold = true;
    this._give(items);
    this._player.did('shopBuy');
    return { code: Sale.DONE, items };
  }

  leave(): void {
    this._goods = [];
  }
}

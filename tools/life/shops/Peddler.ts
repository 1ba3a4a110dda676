import { Coin } from '#src/gamePlay/proxys/logicImpl/types/coins';
import type { Keeper } from '../Keeper';
import { placeOf } from './placeOf';

/** His number among peddlers. */
const KIND = 2;
/** Heroes need that much themselves. */
const PLENTY = 1_000_000;

/** 奇货摊: spare gold buys what is useful, and each free look brings other goods. */
export class Peddler {
  constructor(private readonly _keeper: Keeper) {}

  visit(): void {
    this._keeper.ask('4.38', { nType: KIND });
    this._buy();
    while (this._isRich && this._keeper.heard('4.38')?.parm1) {
      this._keeper.ask('4.40');
      this._buy();
    }
  }

  private get _isRich(): boolean {
    return this._keeper.count(Coin.GOLD) > PLENTY;
  }

  private _buy(): void {
    for (const { bBuy, i64Id, nIndex } of this._keeper.heard('4.38')?.goods ?? [])
      if (!bBuy && this._isRich && this._isWanted(nIndex)) this._keeper.ask('4.39', { nType: KIND, i64Id });
  }

  private _isWanted(index: number): boolean {
    const row = this._keeper.role.row('mydb_shenmishangdian_tbl', index);
    return row?.['货币类型|d'] === Coin.GOLD && placeOf(Number.parseInt(row['物品和数量|s'], 10), this._keeper) >= 0;
  }
}

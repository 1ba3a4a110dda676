import type { pbAuctionSaleInfo } from '#netData';
import type { MarketDic, MarketEntry } from './marketRules';
import { getMarketInfoDic, reMarketInfoDic } from './marketRules';

/** What is up for auction in one phase of the market. */
export class MarketBook {
  private _info: pbAuctionSaleInfo | null = null;
  private _dic: MarketDic = new Map();

  constructor(private readonly _status: number) {}

  /** Null while it isn't held. */
  get info(): pbAuctionSaleInfo | null {
    return this._info;
  }

  /** All of it when the phase begins, else one item that has changed. */
  take(news: pbAuctionSaleInfo): void {
    if (news.status !== this._status) this.forget();
    else if (this._info && !news.isStatusChange) this._info = reMarketInfoDic(news, this._info, this._dic);
    else {
      this._info = news;
      this._dic = getMarketInfoDic(news);
    }
  }

  forget(): void {
    this._info = null;
    this._dic.clear();
  }

  /** The dearest first. */
  listOf(type: number): readonly MarketEntry[] {
    return (this._dic.get(type) ?? []).toSorted((a, b) => b.tpl.fixedPiece[1] - a.tpl.fixedPiece[1]);
  }
}

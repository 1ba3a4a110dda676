import { Box, Label } from '#engine';
import { CoinIcon, MyLogicData, StrTools, SysRef } from '#game';
import type { MarketEntry } from './marketRules';
import { nextPrice } from './marketRules';
import { nameOf } from './nameOf';

/** An auction item, with the next bid and the price that ends it at once. */
export class MarketCell extends Box<MarketEntry> {
  protected override onAwake(): void {
    super.onAwake();
    const bid = (name: string, priceOf: (entry: MarketEntry) => number): void =>
      void this.getChildByName(name)!.on('click', this, () => {
        if (this.dataSource) SysRef.markManager.bid(this.dataSource, priceOf(this.dataSource));
      });
    bid('btnBid', nextPrice);
    bid('btnFixed', ({ tpl }) => tpl.fixedPiece[1]);
  }

  override set dataSource(entry: MarketEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const { item, tpl } = entry;
    const bidder = item.auctionPlayer;
    const isOwn = bidder !== null && `${bidder?.playerID}` === `${MyLogicData.roleOnlyId}`;
    this._label('labName').text = tpl.name;
    this._label('labBidder').text = bidder
      ? isOwn
        ? '你出价最高'
        : `${nameOf(bidder.nickName)} 领先`
      : '还没有人出价';
    this._label('labBidder').color = isOwn ? '#147558' : '#5A5A5A';
    this.nodes.listRwd.array = tpl.rwd;
    this._price('btnBid', nextPrice(entry));
    this._price('btnFixed', tpl.fixedPiece[1]);
    this.nodes.btnBid.disabled = isOwn;
  }

  private _price(name: string, price: number): void {
    const box = this.getChildByName(name)!.getChildByName('price')!;
    box.getChildByName('amount', Label)!.text = StrTools.getCurrencyStr(price);
    box.getChildByName('coin')!.getComponent(CoinIcon)!.coinType = this.dataSource.tpl.oncePrice[0];
  }

  private _label(name: string): Label {
    return this.getChildByName(name, Label)!;
  }
}

import type { Sprite } from '#engine';
import { Box } from '#engine';
import { CoinIcon, MyLogicData, StrTools, SysRef } from '#game';
import type { MarketEntry } from './marketRules';
import { nextPrice } from './marketRules';
import { nameOf } from './nameOf';

/** An auction item, with the next bid and the price that ends it at once. */
export class MarketCell extends Box<MarketEntry> {
  protected override onAwake(): void {
    super.onAwake();
    const bid = (button: Sprite, priceOf: (entry: MarketEntry) => number): void =>
      void button.on('click', this, () => {
        if (this.dataSource) SysRef.markManager.bid(this.dataSource, priceOf(this.dataSource));
      });
    bid(this.nodes.btnBid, nextPrice);
    bid(this.nodes.btnFixed, ({ tpl }) => tpl.fixedPiece[1]);
  }

  override set dataSource(entry: MarketEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const { item, tpl } = entry;
    const bidder = item.auctionPlayer;
    const isOwn = bidder !== null && `${bidder?.playerID}` === `${MyLogicData.roleOnlyId}`;
    this.nodes.labName.text = tpl.name;
    this.nodes.labBidder.text = bidder ? (isOwn ? '你出价最高' : `${nameOf(bidder.nickName)} 领先`) : '还没有人出价';
    this.nodes.labBidder.color = isOwn ? '#147558' : '#5A5A5A';
    const { listRwd } = this.nodes;
    // Sets of four take the place of one.
    listRwd.scaleX = listRwd.scaleY = tpl.rwd.length > 1 ? 0.54 : 1.1;
    listRwd.array = tpl.rwd;
    this._price(this.nodes.btnBid, nextPrice(entry));
    this._price(this.nodes.btnFixed, tpl.fixedPiece[1]);
    this.nodes.btnBid.disabled = isOwn;
  }

  private _price(button: MarketCell['nodes']['btnBid' | 'btnFixed'], price: number): void {
    const { amount, coin } = button.nodes.price.nodes;
    amount.text = StrTools.getCurrencyStr(price);
    coin.getComponent(CoinIcon).coinType = this.dataSource.tpl.oncePrice[0];
  }
}

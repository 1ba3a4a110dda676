import { Box } from '#engine';
import { CoinIcon, ItemTpl, SysRef, TimerServer } from '#game';
import type { stAuctionSaleItem } from '#netData';
import type { MarketTpl } from './MarketTpl';
import { MarketStatus } from './marketRules';
import { nameOf } from './nameOf';

interface MarketLogRow {
  /** Seconds of the day at which the market closes. */
  readonly close: number;
  readonly item: stAuctionSaleItem;
  readonly tpl: MarketTpl | null;
  readonly endTime: number;
}

const two = (value: number): string => `${Math.floor(value)}`.padStart(2, '0');

/** What became of an auction item. */
export class MarketLogBox extends Box<MarketLogRow> {
  /** What the scene says of items without a buyer. */
  private _noName = '';

  protected override onAwake(): void {
    super.onAwake();
    this._noName = this.nodes.name.text;
  }

  override set dataSource(row: MarketLogRow) {
    super.dataSource = row;
    if (!row) return;
    const { close, endTime, item, tpl } = row;
    const { isSaled, price, saleTime } = item;
    this.nodes.shop.text = ItemTpl.queryByID(tpl?.rwd[0]?.dwBaseId ?? 0)?.name ?? '';
    this.nodes.name.text = isSaled ? nameOf(item.auctionPlayer?.nickName ?? '') : this._noName;
    this.nodes.price.text = isSaled ? `${price}` : '';
    this.nodes.tips.visible = !isSaled;
    const coin = this.nodes.imgCoin;
    coin.visible = isSaled;
    if (isSaled && tpl) coin.getComponent(CoinIcon).coinType = tpl.oncePrice[0];
    const time = this.nodes.time;
    time.visible = isSaled || SysRef.markManager.currMarketStatus > MarketStatus.GUILD;
    time.text = isSaled
      ? TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', saleTime * 1000)
      : `${TimerServer.formatByMiniSec('[mo]-[dd] ', endTime * 1000)}${Math.floor(close / 3600)}:${two((close % 3600) / 60)}`;
  }
}

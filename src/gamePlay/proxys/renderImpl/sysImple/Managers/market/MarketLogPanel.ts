import { ClanActTpl, ManagerBase, UIStage } from '#game';
import type { pbQueryClanAuctionInfo } from '#netData';
import { paimaitipsUI } from '#views';
import { MarketTpl } from './MarketTpl';
import { MarketStatus } from './marketRules';

/** Of the guild's sales, and the market's status then. */
type MarketLog = pbQueryClanAuctionInfo & { readonly status: number };

const MARKET = 206;

/** What the guild's items went for. */
export class MarketLogPanel extends ManagerBase<paimaitipsUI> {
  private _log: MarketLog | null = null;

  constructor() {
    super(paimaitipsUI);
  }

  openPanel(log: MarketLog): void {
    this._log = log;
    if (this.isOpen) this.afterOpen();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  /** Sold items come first, in the order of their sales. */
  protected override afterOpen(): void {
    const { clanSaleItem, endTime = 0, status = 0 } = this._log ?? {};
    const close = ClanActTpl.queryByID(MARKET)?.times[1] ?? 0;
    const items = (clanSaleItem?.saleItem ?? []).filter(({ isSaled }) => isSaled || status !== MarketStatus.GUILD);
    this._ui.listLog.array = items
      .toSorted(
        (a, b) =>
          Number(!a.saleTime) - Number(!b.saleTime) ||
          a.saleTime - b.saleTime ||
          Number(a.itemOnlyID) - Number(b.itemOnlyID),
      )
      .map((item) => ({ close, item, tpl: MarketTpl.queryById(item.saleID), endTime }));
  }
}

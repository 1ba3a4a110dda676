import type { Button, Label, List, Picture, View } from '#engine';
import { CoinIcon, ManagerBase, MyLogicData, StrTools, SysRef, Texts, TimerCountMode, TimerServer } from '#game';
import type { pbSpecialShopInfo, pbSpecialShopOperateRet, pbSyncSpecialShop } from '#netData';
import type { RandShopCell } from './RandShopCell';
import { RandShopCmd } from './RandShopCmd';
import type { RandShopTpl } from './RandShopTpl';
import { bandOf, Refresh, slotsOf, untilRefill } from './randShops';

/** What both scenes have. */
interface RandShopNodes {
  readonly listItem: List<RandShopCell>;
  readonly btnRefresh: Button;
  readonly imgRefresh: Picture;
  readonly labRefresh: Label;
  /** Until the shop is filled anew by itself. */
  readonly labTime: Label;
  /** Until the next free refresh, and how many paid ones are left. */
  readonly labFree: Label;
  readonly labTimes: Label;
}

const ShowReset = Refresh.REF_ITEM | Refresh.REF_COIN | Refresh.REF_FREE;
const ShowTime = Refresh.REF_DAY | Refresh.REF_WEEK | Refresh.REF_MONTH;
const FREE = 2222; // 免费刷新(&0&/&1&)
/** How high the line of the next goods is: above that of the next free refresh, or by itself in the middle of the row. */
const ABOVE = 28;
const ALONE = 54;

/** A shop whose slots are filled by chance, by itself or within the shop's window. */
export abstract class RandShopView<V extends View & RandShopNodes> extends ManagerBase<V> {
  protected _tpl: RandShopTpl | null = null;
  /** The rows of the shop, one for each band of levels. */
  private _tpls: readonly RandShopTpl[] = [];
  private readonly _info = new Map<number, pbSpecialShopInfo>();
  private readonly _refill = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');
  private readonly _freeTimer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  protected override initManager(): void {
    this.follow({ [RandShopCmd.MSG_INFO]: this.updateInfo, [RandShopCmd.RET_OPER]: this.handleRet });
  }

  open({ tpls }: { readonly tpls: readonly RandShopTpl[] }): void {
    this._tpls = tpls;
    this._tpl = bandOf(tpls, MyLogicData.getLevel());
    if (this.isOpen) this.renderPanel();
    else this.openMe();
  }

  override beforeOpen(): boolean {
    return this._tpl !== null;
  }

  /** Back to the same shop. */
  override wayBack(): () => boolean {
    const tpls = this._tpls;
    const open = super.wayBack();
    return () => {
      this._tpl = bandOf(tpls, MyLogicData.getLevel());
      return open?.() ?? false;
    };
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._refill.timerListener = (rest, text) => (_ui.labTime.text = rest ? `${text}后上新` : '');
    this._freeTimer.timerListener = (rest, text) => (_ui.labFree.text = rest ? `${text}后多一次免费` : '');
    _ui.btnRefresh.on('click', this, this._refresh);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._tpl = null;
    this._refill.stopCount();
    this._freeTimer.stopCount();
  }

  protected renderPanel(): void {
    const { _tpl: shop } = this;
    const info = shop && this._info.get(shop.type);
    if (!this.isOpen || !info) return;
    this._ui.listItem.array = slotsOf(shop, info);
    this.renderReset(shop, info);
  }

  private updateInfo({ shopinfos, shoptype }: pbSyncSpecialShop): void {
    if (shoptype === RandShopCmd.ALL) this._info.clear();
    for (const info of shopinfos) this._info.set(shoptype === RandShopCmd.ALL ? info.shoptype : shoptype, info);
    // A new level may have brought the next band.
    if (this._tpl) this._tpl = bandOf(this._tpls, MyLogicData.getLevel());
    this.renderPanel();
  }

  /** Answers how often more the slot was bought. */
  protected handleRet({ itemupdate, querytype, shoptype, thecode }: pbSpecialShopOperateRet): number {
    const info = this._info.get(shoptype);
    if (thecode !== 0 || querytype !== RandShopCmd.OPER_BUY || !itemupdate || !info) return 0;
    const { buyedcount, itemid, itempack } = itemupdate;
    const before = info.items.find((item) => item.itemid === itemid && item.itempack === itempack);
    const items = info.items.map((item) =>
      item.itemid === itemid && item.itempack === itempack ? { ...item, buyedcount } : item,
    );
    this._info.set(shoptype, { ...info, items });
    this.renderPanel();
    return buyedcount - (before?.buyedcount ?? 0);
  }

  private renderReset(shop: RandShopTpl, info: pbSpecialShopInfo): void {
    const { _ui } = this;
    const { free, freeTime, resetCost, resetTime, resetType } = shop;
    const held = info.freerefreshcount;
    const [id, amount = 0] = resetCost.split('_').map(Number);
    const isFree = (resetType & Refresh.REF_FREE) > 0 && held > 0;
    _ui.btnRefresh.visible = _ui.labTimes.visible = (resetType & ShowReset) > 0;
    _ui.imgRefresh.visible = !isFree;
    _ui.imgRefresh.getComponent(CoinIcon)!.showID(id);
    _ui.labRefresh.text = isFree
      ? StrTools.getLocalText(FREE, [held, free])
      : StrTools.getLocalText(Texts.RESET, [amount]);
    _ui.labTimes.text = `付费刷新剩${resetTime - info.costrefreshcount}次`;
    const { srvSysSec } = MyLogicData.data;
    const showsFree = (resetType & Refresh.REF_FREE) > 0 && held !== free;
    _ui.labFree.visible = showsFree;
    _ui.labTime.height = showsFree ? ABOVE : ALONE;
    if (showsFree)
      this._freeTimer.startCount(Math.max(0, 1000 * (info.lastrefreshfreecounttime + freeTime - srvSysSec)));
    else this._freeTimer.stopCount();
    _ui.labTime.visible = (resetType & ShowTime) > 0;
    this._refill.startCount(1000 * untilRefill(shop, srvSysSec));
  }

  /** The server knows whether it can be paid. */
  private _refresh(): void {
    if (!this._tpl) return;
    const order = { querytype: RandShopCmd.OPER_REFRESH, shoptype: this._tpl.type };
    SysRef.sendRpcNotice(RandShopCmd.REQ_OPER, order);
  }
}

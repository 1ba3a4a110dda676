import type { MythGoods, OperResult } from '#game';
import {
  GamePlayTpl,
  ItemGetPanel,
  ListPopComp,
  ManagerBase,
  MythShopTpl,
  mythGoods,
  NetUtils,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  TabNav,
  TimerCountMode,
  TimerServer,
  TplTable,
  WealthType,
} from '#game';
import type { Int64, stRsGoods, stSyncRsGoods } from '#netData';
import { mysticalshopUI } from '#views';
import { MythGoodsFilter } from './MythGoodsFilter';
import { Shopkeeper } from './Shopkeeper';

/** The shop's number in messages that it shares with other peddlers. */
const KIND = 2;
const MOST_FREE = 11; // 奇货摊免费刷新的最多次数
const PRICE = 12; // 奇货摊付费刷新的鸣玉
/** The VIP privilege of paid refreshes. */
const REFRESHES = 9;
const PAID = 626; // &0&鸣玉
const FREE = 1902; // 免费刷新：&0&/&1&
const NOTHING_LEFT = 6;

/** A peddler whose goods change. He is the first page of the shop's window. */
export class MythShopManager extends ManagerBase<mysticalshopUI> {
  static override readonly FUN_ID = 6;
  /** True from the answer to buying all, yes or no, until the goods are drawn: they don't enter anew. */
  isBuy = false;
  private _goods: readonly MythGoods[] = [];
  private _free = 0;
  /** Ms until the next free refresh. */
  private _rest = 0;
  private _paid = 0;
  private _maxPaid = 0;
  private _buyFilter = 0;
  /** Buying all asks first what to take. */
  private _asks = true;
  private _keeper: Shopkeeper | null = null;
  private readonly _ticker = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(mysticalshopUI);
    this._ticker.timerListener = (rest, text) => {
      if (this.isOpen) this._ui.labCD4Chance.text = text;
      // One has been earned: the last one lights the dot.
      if (rest <= 0) this.sendRpcNotice('4.38', { nType: KIND });
    };
  }

  protected override initManager(): void {
    TabNav.addCoInfo('tabType', 0, this, 'boxMysticalshop', null, SysRef.shopManager);
    this.follow({ '4.38': this._told, vipLevChange: this._vipChanged });
    SendMsgTools.addOperMsgHandler('4.39', (_, code, result) => this._bought(code, result));
    SysRef.funcopenManager.registerFunOpenListener(MythShopManager.FUN_ID, () => this._checkTip());
  }

  /** What the filter of buying all leaves out: a bit for each kind of goods. */
  get buyFilter(): number {
    return this._buyFilter;
  }

  private get _maxFree(): number {
    return GamePlayTpl.queryValueByID(MOST_FREE);
  }

  /** What costs gold and isn't sold yet, except the kinds that are left out. */
  getFilteredGoods(filter: number): { readonly goods: readonly Int64[]; readonly cost: number } {
    const goods = this._goods.filter(
      ({ insData, tpl }) =>
        tpl.costType === WealthType.GOLD &&
        !insData.bBuy &&
        tpl.goodsType > 0 &&
        !(filter & (1 << (tpl.goodsType - 1))),
    );
    return {
      goods: goods.map(({ insData }) => insData.i64Id),
      cost: goods.reduce((sum, { tpl }) => sum + tpl.costNum, 0),
    };
  }

  buyGoldGoods(
    saveFilter: boolean,
    { goods }: { readonly goods: readonly Int64[] },
    filter: number,
    noTip: boolean,
  ): void {
    const order = { nType: KIND, goodstype: filter, i64Id: 0, GoldAll: true };
    this.isBuy = true;
    if (saveFilter) {
      this.sendRpcNotice('4.39', { ...order, goldgoods: [] });
      return;
    }
    this._asks = !noTip;
    if (!goods.length) SendMsgTools.msgByOper('4.38', NOTHING_LEFT);
    SysRef.sendRpcNotice('4.39', { ...order, goldgoods: [...goods] });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._keeper = new Shopkeeper(_ui.imgWords, _ui.labWords);
    _ui.btnRefreshByYB.label = StrTools.getLocalText(PAID, [GamePlayTpl.queryValueByID(PRICE)]);
    for (const button of [_ui.btnRefresh, _ui.btnRefreshByYB])
      button.on('click', this, () => SysRef.sendRpcNotice('4.40', null));
    _ui.btnBuyAll.on('click', this, this._buyAll);
  }

  protected override afterOpen(): void {
    this.isBuy = false;
    this._vipChanged();
    this.renderPanel();
    this._keeper?.speak();
    this.sendRpcNotice('4.38', { nType: KIND });
  }

  protected override afterClose(): void {
    this._keeper?.hush();
  }

  private renderPanel(): void {
    if (!this.isOpen) return;
    const { _free: free, _maxFree: most, _ui } = this;
    _ui.btnRefresh.label = StrTools.getLocalText(FREE, [free, most]);
    _ui.btnRefresh.visible = free > 0;
    _ui.btnRefreshByYB.visible = free <= 0;
    _ui.listGoods.array = this._goods;
    if (!this.isBuy) _ui.listGoods.getComponent(ListPopComp)?.exe();
    this.isBuy = false;
    this._renderPaid();
    const isFull = free >= most;
    _ui.labNext.text = isFull ? '免费次数已满' : '下次免费';
    _ui.labCD4Chance.visible = !isFull;
    if (isFull) this._ticker.stopCount();
  }

  private _told({ goods, goodstype, nType, parm1, parm2, parm3 }: stSyncRsGoods): void {
    if (nType !== KIND) return;
    [this._free, this._rest, this._paid, this._buyFilter] = [parm1, parm2 * 1000, parm3, goodstype];
    if (this._free >= this._maxFree) this._ticker.stopCount();
    // With none left to wait for it would ask again and again.
    else this._ticker.startLeft(this._rest);
    const table = TplTable.getTbl(MythShopTpl);
    this._goods = goods.flatMap((entry) => {
      const tpl = table.getTplInfo(entry.nIndex);
      if (!tpl) reportMissing(entry);
      return tpl ? [mythGoods(entry, tpl)] : [];
    });
    this.renderPanel();
    this._checkTip();
  }

  private _checkTip(): void {
    const lit = SysRef.funcopenManager.sysAvailable(MythShopManager.FUN_ID) && this._free >= this._maxFree;
    for (const dot of [RDType.MYTH_SHOP, RDType.SHOP]) RDBinder.invite(this, dot, lit);
  }

  private _vipChanged(): void {
    this._maxPaid = SysRef.othersManager.getVIPTimeByType(REFRESHES);
    if (this.isOpen) this._renderPaid();
  }

  /** Only guests of the house can pay for new goods. */
  private _renderPaid(): void {
    const { boxPaid, btnRefreshByYB, labPayChance } = this._ui;
    boxPaid.visible = this._maxPaid > 0;
    btnRefreshByYB.gray = this._paid >= this._maxPaid;
    labPayChance.text = `${this._maxPaid - this._paid}/${this._maxPaid}`;
  }

  private _bought(code: number, { items }: OperResult): void {
    if (code === 0 && items.length) ItemGetPanel.showPanel(items);
  }

  private _buyAll(): void {
    if (!this.getFilteredGoods(0).goods.length) SendMsgTools.msgByOper('4.38', NOTHING_LEFT);
    else if (this._asks) MythGoodsFilter.getMe().openMe();
    else this.buyGoldGoods(false, this.getFilteredGoods(this._buyFilter), this._buyFilter, true);
  }
}

function reportMissing(entry: stRsGoods): void {
  const rows = TplTable.getTbl(MythShopTpl).getFlattenList();
  const lines = ['MythShopmanager checkUpdateGoods 错误日志:', '商品模板缺失', `[${JSON.stringify(entry)}]`];
  NetUtils.submitErrorInfo([...lines, ...rows.map(({ id, name, type }) => `[${id} ${type} ${name}]`)].join('\n'));
  NetUtils.submitErrorImage('MythShopmanager');
}

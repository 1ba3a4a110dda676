/*
 * Runs the event's main window and keeps what the server last told: the bags opened, the log, the
 * yuan paid and the common points. Messages replace that state first and redraw afterwards; most
 * drawing steps return early while the window is closed, so the state stays right for the next
 * opening. activityDataUpdate picks the table rows for the current event, and the price, the
 * storeys and the dots build on them. A tap on a bag only sends a request; the picture changes
 * when 28.61 comes back.
 */
import type { PointerInput } from '#engine';
import {
  ActFrameManager,
  ActivitySubTpl,
  ActivityType,
  BtnID,
  CardTableGift,
  CoinIcon,
  IntroPanel,
  MyLogicData,
  NewSerType,
  packsOf,
  QueryTools,
  restTimeOf,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UITools,
  WealthType,
} from '#game';
import type { pbAutoSyncDezhouVal, stLeftRedDot, stQueryDetailOAInfo_RET, stSyncDezhouData } from '#netData';
import { fudaiUI } from '#views';
import type { Bag } from './bagFloors';
import { firstInSight, floorsOf } from './bagFloors';
import { LuckyWelfareBagLog } from './LuckyWelfareBagLog';
import { LuckyWelfareBagRwd } from './LuckyWelfareBagRwd';
import { LuckyWelfareBagSvrPoint } from './LuckyWelfareBagSvrPoint';
import { LuckyWelfareBagTpl } from './LuckyWelfareBagTpl';
import { LuckyWelfareShop } from './LuckyWelfareShop';

const TYPE = ActivityType.LUCKY_WELFARE_BAG;
const BAGS = 1;
const SHOP = 94;
const POINTS = NewSerType.LUCKY_BAG_SVR_POINT;
const RULES = 1060; // 1. 每层可以解开一只福袋，挂得越低，袋子越沉。 2. 解开的福袋里挑一只领下，…
const PAID = 401; // 累计充值：&0&
const PACKS = 2322; // 福袋礼包
const NOT_YET = 67612000; // 先解开上面一层的福袋
/** Ms. */
const GLIDE = 1000;

/** Bags below the eaves, row under row: one of each row is opened, and one find is taken. */
export class LuckyWelfareBagManager extends ActFrameManager<fudaiUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.LUCKY_WELFARE_BAG;
  readonly RdType = 67612000;
  readonly _luckyWelfareShop: LuckyWelfareShop;
  readonly _luckyWelfareBagSvrPoint: LuckyWelfareBagSvrPoint;
  /**
   * Empty until activityDataUpdate has run with the window open; until then _costItemID is 0 and
   * refreshCostItem does nothing.
   */
  private _tplArr: readonly LuckyWelfareBagTpl[] = [];
  /**
   * One entry for each bag opened in this round, so its length is the number of rows done.
   */
  private _srvInfo: stSyncDezhouData['datas'] = [];
  private _selfLog: stSyncDezhouData['logs'] = [];
  private _nYb = 0;
  private _nPoint = 0;
  /** The shop's dot has done its work once the player has looked. */
  private _RDShow = true;

  constructor() {
    super(fudaiUI);
    this._luckyWelfareShop = new LuckyWelfareShop(TYPE, SHOP, this);
    this._luckyWelfareBagSvrPoint = new LuckyWelfareBagSvrPoint(TYPE, POINTS, this);
  }

  protected override initManager(): void {
    super.initManager();
    // Bound for as long as the manager lives, so these handlers also run while the window is
    // closed and have to check isOpen before they touch _ui.
    this.follow({
      '28.22': this._detailed,
      '28.46': this.updateSvrPoint,
      '28.61': this.updateLuckyWelfareData,
      itemCmdUpdateBagItem: this.refreshCostItem,
    });
    this.followOpen({ rechargechanged: this.updateCharge, updateBagWealth: this.renderItemPanel });
  }

  /** The bags hang in the window itself. */
  override hasPageOf(): boolean {
    return true;
  }

  // --- What others of the event ask
  /** Bags that everybody has opened. */
  getSvrPoint(): number {
    return this._nPoint;
  }
  /** Yuan that the player has paid since it began. */
  getYB(): number {
    return this._nYb;
  }
  get RDShow(): boolean {
    return this._RDShow;
  }

  private _rowsOf(subType: number): readonly ActivitySubTpl[] {
    return ActivitySubTpl.queryByMainID(this.getSubID(TYPE, subType));
  }
  private get _costItemID(): number {
    return Number(this._tplArr[0]?.costItem.split('_')[0] ?? 0);
  }

  // --- What the server tells
  protected override updateSubActState(body: stLeftRedDot): void {
    super.updateSubActState(body);
    if (body.mainid === TYPE) this._query(BAGS, POINTS);
  }

  /**
   * A part of the event without a subid above 0 is skipped, so callers may ask for parts that are
   * not there.
   */
  private _query(...subTypes: readonly number[]): void {
    for (const subid of subTypes.map((subType) => this.getSubID(TYPE, subType)))
      if (subid > 0) this.sendRpcNotice('28.21', { mainid: TYPE, subid });
  }

  /**
   * The dot for the common rewards is brought up to date even while the window is closed.
   * Everything after that draws and needs it open, and only the answer for the bags sets the
   * remaining time.
   */
  private _detailed(info: stQueryDetailOAInfo_RET): void {
    if (info.thecode !== 0) return;
    if (info.subid === this.getSubID(TYPE, POINTS)) this._checkPoints(info);
    if (!this.isOpen) return;
    this.checkBtnTips();
    if (info.subid !== this.getSubID(TYPE, BAGS)) return;
    this.Time = restTimeOf(info, MyLogicData.data.srvSysSec);
    this.activityDataUpdate();
  }

  /** Something waits in the rewards for everybody's bags. */
  private _checkPoints({ canAwardBit }: stQueryDetailOAInfo_RET): void {
    this.updateSubActTip(TYPE, POINTS, canAwardBit !== 0);
    if (this.isOpen) this._ui.imgTip.visible = canAwardBit !== 0;
  }

  updateLuckyWelfareData({ datas, logs, nVal, nYb }: stSyncDezhouData): void {
    // Compared before _srvInfo is replaced. One entry more, as from 2 to 3, means a bag was just
    // opened and is shown opening; any other change, as from 3 to 0, is drawn at once.
    const isStep = datas.length === this._srvInfo.length + 1;
    this._srvInfo = datas;
    this._selfLog = logs;
    this._nYb = nYb;
    this._nPoint = nVal;
    this.renderPanel(!isStep);
    this.refreshCostItem();
  }

  /**
   * Brings just the two totals, so the bags stay as they are and only the figures are redrawn.
   */
  updateSvrPoint({ nVal, nYb }: pbAutoSyncDezhouVal): void {
    this._nYb = nYb;
    this._nPoint = nVal;
    this._showPoints();
    // A reward may have come within reach.
    this._query(POINTS);
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.btnAddItem.on('click', this, () => this.openGift());
    UITools.bindListScrollTip(_ui.listItems, _ui.imgArrow, null, true);
  }

  protected override afterOpen(): void {
    this.ask();
    this.activityDataUpdate();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnTips) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnLookRwd) LuckyWelfareBagRwd.getMe().open(this._tplArr, this._nextFloor);
    else if (target === _ui.btnLookLog) LuckyWelfareBagLog.getMe().open({ self: this._selfLog });
    else if (target === _ui.btnSvrPoint) this._luckyWelfareBagSvrPoint.openMe();
    else if (target === _ui.btnShop) {
      // Must be set before checkBtnTips, which reads it to put the dot out.
      this._RDShow = false;
      this.checkBtnTips();
      this._luckyWelfareShop.openMe();
    }
  }

  /** The rows of bags that hang now. */
  activityDataUpdate(): void {
    // Without rows for the bags there is nothing to draw; the first row also names the set of
    // storeys in param3 and the coin in desc.
    const [first] = this._rowsOf(BAGS);
    if (!first || !this.isOpen) return;
    const { _ui } = this;
    // Comes before the drawing below, as the storeys, the price and the point icon are all read
    // from these rows.
    this._tplArr = LuckyWelfareBagTpl.queryByType(first.param3);
    _ui.imgItemIcon.getComponent(CoinIcon).coinType = Number(first.desc);
    _ui.imgIconPoint.getComponent(CoinIcon).itemID = Number(this._tplArr[0]?.svrPointItem.split('_')[0] ?? 0);
    this.renderPanel();
    this.renderItemPanel();
    this.updateCharge();
    this.checkBtnTips();
  }

  /**
   * Row to show first in the list of chances, counted from 1. With five rows and two opened it is
   * 3; with all five opened it stays 5.
   */
  private get _nextFloor(): number {
    return Math.min(this._srvInfo.length + 1, this._tplArr.length);
  }

  /** With `bOpen` off, the bag that was opened last opens before the player's eyes. */
  renderPanel(bOpen = true): void {
    if (!this.isOpen) return;
    const { _srvInfo: found, _tplArr: tpls, _ui } = this;
    _ui.listItems.array = floorsOf(tpls, found, bOpen);
    // firstInSight counts from 1 and the list from 0. The list glides only when a bag has just
    // been opened; otherwise it jumps.
    _ui.listItems.scrollTo(firstInSight(tpls.length, found.length) - 1, bOpen ? 0 : GLIDE);
    this._showPoints();
  }

  private _showPoints(): void {
    if (!this.isOpen) return;
    this._ui.labPoint.text = `${this._nPoint}`;
    this._ui.labRecharge.text = StrTools.getLocalText(PAID, [this._nYb]);
    // The window of common rewards depends on the same totals, so it is redrawn along with them.
    this._luckyWelfareBagSvrPoint.refresh();
  }

  refreshCostItem(): void {
    const { _costItemID: item } = this;
    if (!item) return;
    const held = QueryTools.getItemCountByID(item);
    // Undefined once every row is opened; then the price no longer counts and only a free pack can
    // light the dot.
    const next = this._tplArr[this._srvInfo.length];
    this.updateSubActTip(TYPE, BAGS, this._hasFreePack, !!next && held >= costOf(next));
    // The dot outside is settled by now; the rest belongs to the window.
    if (!this.isOpen) return;
    this._ui.imgIcon.getComponent(CoinIcon).itemID = item;
    this._ui.htmlCost.text = `${held}`;
  }

  /**
   * Touches _ui without asking isOpen, so call it only while the window is open, as
   * activityDataUpdate makes sure.
   */
  renderItemPanel(): void {
    const coin = Number(this._rowsOf(BAGS)[0]?.desc);
    this._ui.labNum.text = StrTools.getCurrencyStr(QueryTools.getQuantityOfItems(coin).have);
    this.checkBtnTips();
  }

  /** The shop has something for what the player holds. */
  checkBtnTips(): void {
    const prices = this._rowsOf(POINTS).map(({ param3 }) => param3);
    const held = MyLogicData.data.wealth.getNumByType(WealthType.WELFARE);
    if (this.isOpen) this._ui.img_shopDot.visible = this._RDShow && prices.length > 0 && held > Math.min(...prices);
  }

  // --- Opening bags
  openBag({ curFloor, data, floor, nPos }: Bag): void {
    // Rows count from 1, the array from 0.
    const tpl = this._tplArr[floor - 1];
    // A row that has been opened already, or one without a table entry, ignores the tap without a
    // message.
    if (data || !tpl) return;
    // The order of the rows is checked before the price, so a tap too far down never offers packs.
    // With curFloor 2 only row 3 goes on.
    if (floor !== curFloor + 1) SendMsgTools.messageLocalText(NOT_YET);
    else if (QueryTools.getItemCountByID(this._costItemID) < costOf(tpl)) {
      SendMsgTools.messageLocalText(Texts.NOT_ENOUGH_ITEMS);
      // Whoever is short of the item is led straight to the packs, and no request is sent.
      this.openGift();
    } else this.sendRpcNotice('28.62', { nPos });
  }

  // --- Packs
  openGift(refresh = false): void {
    const packs = packsOf(this._rowsOf(BAGS));
    // Without packs nothing opens.
    if (packs.length) CardTableGift.getMe().showPanel(packs, refresh, StrTools.getLocalText(PACKS));
  }

  private get _hasFreePack(): boolean {
    return packsOf(this._rowsOf(BAGS)).some(({ id }) => SysRef.activityMan.getRechargeTip(id));
  }

  /**
   * Also uses _ui unguarded. A free pack lights the dot on the add button and counts for the dot
   * of the bags as well, hence the second call.
   */
  updateCharge(): void {
    this._ui.imgTipAdd.visible = this._hasFreePack;
    this.refreshCostItem();
  }
}

/**
 * costItem joins id and count with an underscore: 5001_3 costs 3 pieces of item 5001.
 */
const costOf = ({ costItem }: LuckyWelfareBagTpl): number => Number(costItem.split('_')[1]);

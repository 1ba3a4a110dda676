/*
 * Runs the window that shortens a level under construction, by single cards, by a planned set, or
 * for free near the end. openFor sets the building, and renderView then draws the building, the
 * cards and the countdown from the latest state in HomeLandTools. All ways of speeding up end in
 * _request; cards that would overshoot pass through showSpeedTips first. HomeLandUpgrade also uses
 * its planning methods, which work without the window being open.
 */
import { timer } from '#engine';
import type { OperResult } from '#game';
import {
  CostMessageBox,
  fromTables,
  GamePlayTpl,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  QueryTools,
  SendMsgTools,
  StrTools,
  TimerCountMode,
  TimerServer,
  TplTable,
  tellShort,
  UIStage,
  UITools,
  UtilTool,
} from '#game';
import type { pbBuildingInfo, pbBuildingSync } from '#netData';
import { jiayuan7UI } from '#views';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandCmd } from './HomeLandCmd';
import { HomeLandSpeedTip } from './HomeLandSpeedTip';
import { HomeLandTimeCardTpl } from './HomeLandTimeCardTpl';
import { HomeLandTools } from './HomeLandTools';
import { Operate } from './homeRules';
import type { Planned } from './speedPlan';
import { planCards, timeOf } from './speedPlan';

type CardPlan = readonly Planned<HomeLandTimeCardTpl>[];
type Cards = readonly { readonly itemid: number; readonly itemcount: number }[];

const FREE = 1351; // 家园剩余多少秒内可以免费完成
const DONE = 2349; // 加速成功
const OVER = 2350; // 升级已经完成
const NO_CARDS = 2351; // 没有合适的加速道具
const NOT_BUILDING = 2352; // 现在没有正在进行的升级
const TOO_MUCH = 2354; // 该道具的加速时间会有富余，确定使用吗？
const FINISHED = 2355; // 已完成
/**
 * HomeLandUpgrade passes the same number for its question about too few cards.
 */
const QUESTION = 63;
/**
 * Rounds up: 60 seconds are 1 minute, 61 are 2.
 */
const minutes = (seconds: number): number => Math.ceil(seconds / 60);

/** Shortens the building of a level by cards, or ends it for free when little is left. */
export class HomeLandUpgradeSpeed extends ManagerBase<jiayuan7UI> {
  private _type = -1;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');
  /**
   * Copied before sorting, so the table's own list keeps its order. getSpeedTimeCard relies on
   * shortest first when it cuts the list at an index.
   */
  private readonly _allTpl = fromTables(() =>
    [...TplTable.getTbl(HomeLandTimeCardTpl).getAll()].sort((a, b) => a.speed - b.speed),
  );

  constructor() {
    super(jiayuan7UI);
  }

  protected override initManager(): void {
    const draw = (): void => timer.callLater(this, this.renderView);
    this.follow({ '2.207': this._sync, '2.6': this._answered });
    this.followOpen({ updateBagWealth: draw, itemCmdUpdateBagItem: draw });
  }

  /** All kinds of cards, the shortest first. */
  get allTpl(): readonly HomeLandTimeCardTpl[] {
    return this._allTpl();
  }
  /** Seconds below which it ends for free. */
  get free(): number {
    return GamePlayTpl.queryValueByID(FREE);
  }
  get buildingInfo(): pbBuildingInfo | null {
    return HomeLandTools.getBuildingInfoByType(this._type);
  }
  get hasCards(): boolean {
    return this.allTpl.some(({ pop }) => this.getSpeedNum(pop) > 0);
  }
  /** Seconds. */
  get rest(): number {
    // Not clamped: it is 0 or less once building is over, and far below 0 when there is no
    // building. Callers test for <= 0.
    return (this.buildingInfo?.time ?? 0) - MyLogicData.data.srvSysSec;
  }

  openFor(type: number): void {
    // Set before opening, as afterOpen draws at once from this type.
    this._type = type;
    this.openMe();
  }

  /** Cards for so many seconds, of the kinds up to that index. */
  getSpeedTimeCard(time: number, index = this.allTpl.length - 1): CardPlan {
    // The index is included: 1 allows the two shortest kinds. Held amounts are looked up during
    // planning, so the plan follows the present bag.
    return planCards(this.allTpl.slice(0, index + 1), ({ pop }) => this.getSpeedNum(pop), time);
  }
  getSpeedTime(plan: CardPlan): number {
    return timeOf(plan);
  }
  getSpeedNum(itemId: number): number {
    return QueryTools.getQuantityOfItems(itemId).have;
  }

  /** Uses one card. */
  selectSpeed(itemId: number): void {
    // The id from the list is the card's `pop`, while the request below is built from the row's
    // `id`; the two must not be swapped.
    const tpl = this.allTpl.find(({ pop }) => pop === itemId);
    if (!this.buildingInfo || !tpl) return;
    // The order matters: a finished level is reported before a missing card, and only then is the
    // card's time weighed. With 600 seconds left a card of 300 goes out at once; with 200 left the
    // player is asked.
    if (this.rest <= 0) SendMsgTools.messageLocalText(NOT_BUILDING);
    else if (!this.getSpeedNum(itemId)) tellShort(itemId);
    else if (this.rest > tpl.speed) this._request([UtilTool.buildstBaseItemInfo(tpl.id, 1)]);
    else this.showSpeedTips([UtilTool.buildstBaseItemInfo(tpl.id, 1)]);
  }

  /** Uses as many as it takes. */
  acceleratedTime(): void {
    if (this.rest <= 0) {
      SendMsgTools.messageLocalText(OVER);
      return;
    }
    const plan = this.getSpeedTimeCard(this.rest);
    const items = plan.map(({ count, tpl }) => UtilTool.buildstBaseItemInfo(tpl.id, count));
    if (!items.length) SendMsgTools.messageLocalText(NO_CARDS);
    else if (minutes(timeOf(plan)) > minutes(this.rest)) this.showSpeedTips(items);
    else this._request(items);
  }

  /** Asks first: some of their time would be lost. */
  showSpeedTips(items: Cards): void {
    const fun = (): void => this._request(items);
    // Once silenced, the question counts as answered with yes.
    if (CostMessageBox.getMe().getSelect(QUESTION)) fun();
    else {
      const desc = StrTools.getLocalText(TOO_MUCH);
      CostMessageBox.getMe().open({ type: QUESTION, desc, isTips: true, isCost: false, fun });
    }
  }

  refreshCardList(): void {
    // Kinds the player has none of stay in the list with 0, for their row offers a way to get
    // them. Among equal quality the shorter card stays first, as the sort is stable.
    this._ui.cardList.array = this.allTpl
      .map(({ pop }) => ({ dwBaseId: pop, dwCount: this.getSpeedNum(pop) }))
      .toSorted((a, b) => qualityOf(a.dwBaseId) - qualityOf(b.dwBaseId));
  }

  renderView(): void {
    const { buildingInfo, _ui } = this;
    // Events and syncs may arrive when the window is closed or the building unknown.
    if (!this.isOpen || !buildingInfo) return;
    // The rows of the present level and the one being built; the second is missing at the top
    // level.
    const [row, next] = [0, 1].map((more) => HomeLandBuildTpl.queryBy(this._type, buildingInfo.level + more));
    if (row) {
      _ui.buildName.text = row.name;
      _ui.buildLevel.text = `${row.level}级`;
      UITools.showViewSwitcherByName(_ui.buildImgBox, `${row.type}`);
      _ui.builddesc.innerHTML = StrTools.formatHTML(row.desc);
    }
    _ui.nextHtml.visible = !!next;
    if (next) _ui.nextHtml.innerHTML = `${_ui.nextHtml.ui.innerHTML ?? ''}${StrTools.formatHTML(next.desc)}`;
    this.refreshCardList();
    this._renderTime();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    this._timer.timerListener = (rest, text) => {
      _ui.time.text = rest ? text : StrTools.getLocalText(FINISHED);
      // Checked with the count, since the free end comes within reach merely by time passing.
      this._showButtons();
    };
    _ui.method.on('click', this, this._preview);
    _ui.speed.on('click', this, this.acceleratedTime);
    // Wrapped, so that nothing the click hands over can land in param3.
    _ui.free.on('click', this, () => this._request());
  }

  protected override afterOpen(): void {
    this.renderView();
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  private _sync({ buildings }: pbBuildingSync): void {
    if (!this.isOpen || !buildings) return;
    // Drawn before the check below, so the window's last state fits the server's before it closes.
    this.renderView();
    if (this.rest <= 0) this.closeMe();
  }

  private _answered({ dwRet, nParam1, szCmdID }: OperResult): void {
    // Any successful speeding up is reported here, also one that HomeLandUpgrade asked for,
    // whether by cards or for free.
    if (szCmdID === HomeLandCmd.UPGRADE_BUILD && !dwRet && nParam1 === Operate.SPEED)
      SendMsgTools.messageLocalText(DONE);
  }

  private _renderTime(): void {
    // Stops the running count first, since cards or guild help may have moved the end.
    this._timer.stopCount();
    if (this.rest > 0) this._timer.startCount(this.rest * 1000);
    else this._ui.time.text = StrTools.getLocalText(FINISHED);
    this._showButtons();
  }

  private _showButtons(): void {
    const { free, speed } = this._ui;
    // Strictly between 0 and the limit: with a limit of 300, 299 is free and 300 is not. The two
    // buttons exclude each other.
    free.visible = this.rest > 0 && this.rest < this.free;
    speed.visible = !free.visible;
    // Grey when building is over or no held card can be planned.
    speed.gray = this.rest <= 0 || !this.getSpeedTimeCard(this.rest).length;
  }

  private _preview(): void {
    // The same two conditions as in acceleratedTime, so the preview opens only when there is a
    // plan to show.
    if (this.rest <= 0) SendMsgTools.messageLocalText(OVER);
    else if (!this.getSpeedTimeCard(this.rest).length) SendMsgTools.messageLocalText(NO_CARDS);
    else HomeLandSpeedTip.getMe().showView();
  }

  /** Without cards it asks for the free end. */
  private _request(param3?: Cards): void {
    // Copied because the message wants a list of its own that may be changed, while Cards is
    // read-only.
    this.sendRpcNotice('2.206', { building: this._type, operate: Operate.SPEED, param3: param3 && [...param3] });
  }
}

/**
 * Items without a row count as 0 and so come first in the list.
 */
const qualityOf = (item: number): number => ItemTpl.queryByID(item)?.quality ?? 0;

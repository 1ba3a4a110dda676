/*
 * Shows the chart, asks the server for draws and plays out what they bring. Requests go out as
 * '28.139', whose answer carries prizes or an error code, while '28.140' replaces the whole state
 * in `_player`, from which costs, rings, records and red dots are worked out. Drawn prizes are
 * held in `_result` until the fall ends, is tapped away or the panel closes, and held prizes block
 * another draw. The frame loop adds `_pull` to both ring speeds until `_calm` puts everything back
 * to rest.
 */
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { SkEffect } from '#game';
import {
  ActivityImpl,
  canClaim,
  chancesIn,
  GamePlayTpl,
  getRecStr,
  HeldResult,
  IntroPanel,
  ItemGetPanel,
  keepTick,
  LotteRecTip,
  QueryTools,
  RDBinder,
  RDType,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  showDrawn,
  sureWithin,
  Texts,
  TplTable,
  tellShort,
} from '#game';
import type { stZhanXingDestinyOperate, stZhanXingDestinySync } from '#netData';
import { zhanxingzhuUI } from '#views';
import type { AstrologyAct } from './AstrologyAct';
import { AstrologyTpl } from './AstrologyTpl';
import { AstrologyWeekCardTpl } from './AstrologyWeekCardTpl';
import { StarOperation } from './StarOperation';
import { StarRing } from './StarRing';
import { starTasks } from './starTasks';

const { FIX_POOL, ONE, QUERY, TEN } = StarOperation;
const ITEM = 67004001; // 观星用的道具
const FREE = 67004002; // 观星每日免费次数
const CYCLE = 67004004; // 观星这么多次，内圈必有一颗
const TASKS = 105;
const WEEK_CARD = 107;
const SHOP = 108;
const GIFTS = 109;
const RULES = 1183; // 1. 每日可以免费观星一次，之后每次用一盏引星灯。 2. 盘上内外两圈的奖品，按…
const BUSY = 538; // 正在抽奖，请稍候
const TO_INNER = 67004000; // 再观&0&次，内圈必落一颗
const PULSE = '1188';
const BURST = '1189';
const INK = '#242424';
/** Degrees a frame at rest. */
const INNER_SPEED = 0.55;
const OUTER_SPEED = 0.2;
/** What the rings gain a frame while they pull. */
const GAIN = 0.09;

/** The chart: two rings of prizes circle, and fall into the middle for whoever asks the stars. */
export class AstrologyManager extends ActivityImpl<zhanxingzhuUI> {
  declare readonly Master: AstrologyAct;
  private _player: stZhanXingDestinySync | null = null;
  /**
   * Kind of the last draw asked for. `backLottery` takes the number of draws and the repeat from
   * it, not from the answer.
   */
  private _lotteryType = 0;
  private _skipAni = false;
  private _nqSpeed = INNER_SPEED;
  private _normalSpeed = OUTER_SPEED;
  /**
   * Added to both speeds each frame: 0 at rest, GAIN during the fall. After 100 frames of 0.09 the
   * inner ring turns 0.55 + 9 = 9.55 degrees a frame.
   */
  private _pull = 0;
  /**
   * Empty until `initPanel`, then the inner ring first. `_turn` and `initItems` rely on this
   * order, which `AstrologyTpl.ringsFor` shares.
   */
  private _rings: readonly StarRing[] = [];
  private _ani: SkEffect | null = null;
  private _boomEff: SkEffect | null = null;
  /** What the stars give, while they still fall. */
  private readonly _result = new HeldResult();

  constructor(type: number, subType: number, master: AstrologyAct) {
    super(type, subType, master, zhanxingzhuUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.139': this.backOperate,
      '28.140': this.updataSync,
      itemCmdUpdateBagItem: this._bagChanged,
    });
  }

  private get _qjCJItemId(): number {
    return GamePlayTpl.queryValueByID(ITEM);
  }
  /**
   * False until a state has come. With a limit of 1, `freetimes` 0 leaves a free draw and 1 leaves
   * none.
   */
  private get _hasFree(): boolean {
    return !!this._player && this._player.freetimes < GamePlayTpl.queryValueByID(FREE);
  }
  private get _held(): number {
    return QueryTools.getItemCountByID(this._qjCJItemId);
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    this._rings = [new StarRing(_ui.boxNQ), new StarRing(_ui.boxNormal)];
    keepTick(_ui.checkEffect, 'astrologySkips', (on) => (this._skipAni = on));
    // A function, so that the level and the count towards the sure prize are read when the odds
    // are asked for, not when the panel is built.
    _ui.btnOdds.odds = () => ({
      chances: AstrologyTpl.ringsFor(this._player?.poollevel ?? 0).flatMap(({ rwd }) => chancesIn(rwd)),
      sure: sureWithin('内圈奖品', GamePlayTpl.queryValueByID(CYCLE), this._player?.cheattimes ?? 0),
    });
    _ui.labRecord.on('click', this, this._showRecords);
    _ui.boxSky.on('click', this, this._land);
    RDBinder.bindRD(_ui.imgTaskTip, RDType.ASTROLOGYTASK);
    RDBinder.bindRD(_ui.imgWeekTip, RDType.ASTROLOGYWEEK);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Made anew on each opening, since `afterClose` disposes of it.
    this._ani ??= ResGetTools.playSkEffect(this._ui.boxEff, PULSE, 'texiao', true);
    timer.frameLoop(1, this, this._turn);
    // The rings stay empty until the pool has a level, so opening asks for one. This also goes out
    // while no state has come yet, when the pool may be fixed already; `backOperate` keeps quiet
    // about that error.
    if (!this._player?.poollevel) this.sendRpcNotice('28.139', { optype: FIX_POOL });
    this._showAll();
  }

  protected override afterClose(): void {
    // Stops `_turn`, which would otherwise go on each frame behind a closed panel.
    timer.clearAll(this);
    // What the stars gave shows even so.
    if (this._result.isHeld) this._land();
    else this._calm();
    this._ani?.dispose();
    this._ani = null;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    // A target that is no tab button gives undefined here and falls through to the panel's own
    // buttons.
    const tab = new Map<unknown, number>([
      [_ui.btnTask, TASKS],
      [_ui.btnWeekCard, WEEK_CARD],
      [_ui.btnShop, SHOP],
      [_ui.btnGift, GIFTS],
    ]).get(target);
    if (tab) this.Master.jumpToBottomView(this.MAIN_TYPE, tab);
    else if (target === _ui.btn1) this.reqGet(ONE);
    else if (target === _ui.btn10) this.reqGet(TEN);
    else if (target === _ui.btnRecord) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.BntRewardPreview) SysRef.astrologyPreview.openMe();
  }

  /**
   * Opens at once with the records already held; a state that comes later refreshes the list in
   * `updataSync`.
   */
  private _showRecords(): void {
    this.sendRpcNotice('28.139', { optype: QUERY });
    const { selflogs: self = [], svrlogs: srv = [] } = this._player ?? {};
    LotteRecTip.getMe().open({ self, srv });
  }

  // --- Drawing
  /** One draw or ten, as `StarOperation` numbers them. */
  reqGet(kind: number): void {
    const draws = kind === TEN ? 10 : 1;
    // Only a single draw can be free. Ten draws need ten items even while a free one is left.
    const isFree = draws === 1 && this._hasFree;
    if (this._result.isHeld) SendMsgTools.messageLocalText(BUSY);
    else if (!isFree && this._held < draws) tellShort(this._qjCJItemId, Texts.NOT_ENOUGH_ITEMS);
    else {
      this._lotteryType = kind;
      this.sendRpcNotice('28.139', { optype: kind });
    }
  }

  /**
   * Draws go on to the fall, while other answers with prizes are shown at once. A success without
   * prizes, such as a fixed pool, shows nothing.
   */
  backOperate(body: stZhanXingDestinyOperate): void {
    const { errcode, optype, prize } = body;
    const isDraw = optype === ONE || optype === TEN;
    if (errcode) {
      // Another device may have fixed it.
      if (optype !== FIX_POOL) SendMsgTools.msgByOper('28.139', errcode);
    } else if (isDraw) this.backLottery(body);
    else if (prize.length) ItemGetPanel.showPanel(prize);
  }

  backLottery({ prize }: stZhanXingDestinyOperate): void {
    const kind = this._lotteryType;
    const draws = kind === TEN ? 10 : 1;
    const again = (): void => this.reqGet(kind);
    const cost = { type: this._qjCJItemId, value: draws };
    // Must come before the choice below, since `_land` shows what is held. `isOpen` is read when
    // the callback runs, so after closing the panel no repeat is offered.
    this._result.hold(prize, () => showDrawn(prize, draws, cost, this.isOpen ? again : null));
    if (this._skipAni || !this.isOpen) this._land();
    else this.playerEff();
  }

  /** All prizes fall into the middle, which bursts. A tap ends it. */
  playerEff(): void {
    const { _ui } = this;
    // Back to rest first, so that prizes start the fall from their own places at full size.
    for (const ring of this._rings) {
      ring.rest();
      ring.gather();
    }
    this._pull = GAIN;
    _ui.boxSky.visible = true;
    this._boomEff?.dispose();
    this._boomEff = ResGetTools.playSkEffect(
      _ui.boxBoomEff,
      BURST,
      'texiao',
      false,
      0,
      true,
      () => this._boomEff && this._land(),
    );
  }

  private _land(): void {
    this._calm();
    this._result.show();
  }

  /** As the sky is when nobody asks. */
  private _calm(): void {
    // The field is emptied before the effect is disposed of, so that an end callback running then
    // finds null and does not land a second time.
    const effect = this._boomEff;
    this._boomEff = null;
    effect?.dispose();
    this._pull = 0;
    this._nqSpeed = INNER_SPEED;
    this._normalSpeed = OUTER_SPEED;
    for (const ring of this._rings) ring.rest();
    // What a lost connection kept back may come before the panel was ever open.
    const view = this.uiLoader?.view;
    if (view) view.boxSky.visible = false;
  }

  private _turn(): void {
    this._nqSpeed += this._pull;
    this._normalSpeed += this._pull;
    this._rings[0].turn(this._nqSpeed);
    // The minus makes the outer ring circle against the inner one.
    this._rings[1].turn(-this._normalSpeed);
  }

  // --- What it shows
  updataSync(state: stZhanXingDestinySync): void {
    this._player = state;
    if (this.isOpen) {
      this._showAll();
      LotteRecTip.getMe().refreshPanel({ self: state.selflogs, srv: state.svrlogs });
    }
    // Outside the check above, because the red dots have to follow while the panel is closed, too.
    this.checkTip();
  }

  private _showAll(): void {
    const { _player: state, _ui } = this;
    _ui.btnWeekCard.visible = !this.Master._astrologyWeekCard.isShut;
    this.refreshCostItem();
    // Costs can be shown without a state, as `_hasFree` is then false; everything below needs one.
    if (!state) return;
    this.initItems();
    this.renderHtmlList();
    // If the cycle were 50 and `cheattimes` 12, the text would name 38 more draws.
    const left = GamePlayTpl.queryValueByID(CYCLE) - state.cheattimes;
    _ui.htmlMIG.innerHTML = StrTools.formatHTML(StrTools.getLocalText(TO_INNER, [left]));
  }

  initItems(): void {
    const rings = AstrologyTpl.ringsFor(this._player?.poollevel ?? 0);
    for (const [i, ring] of this._rings.entries()) ring.fill(rings[i].showRwd);
  }

  /** The two newest wins. */
  renderHtmlList(): void {
    // `toSorted` works on a copy, so the log in the state keeps its order.
    const newest = (this._player?.svrlogs ?? []).toSorted((a, b) => b.thetime - a.thetime).slice(0, 2);
    this._ui.listRec.array = newest.map((win) => getRecStr(win, win.num !== 0, 24, INK, INK));
  }

  /**
   * The free label takes the place of the cost of one draw. With a free draw and 9 items only the
   * tip for one shows; with 10 items both do.
   */
  refreshCostItem(): void {
    const { _hasFree, _held, _qjCJItemId: type, _ui } = this;
    _ui.boxCost1.setItem({ type, value: 1 });
    _ui.boxCost10.setItem({ type, value: 10 });
    _ui.boxCost1.visible = !_hasFree;
    _ui.labFree.visible = _hasFree;
    _ui.tipOne.visible = _hasFree || _held >= 1;
    _ui.tipTen.visible = _held >= 10;
    _ui.labPoints.text = StrTools.getCurrencyStr(QueryTools.getItemCountByID(this.Master._astrologyShop.dust));
  }

  private _bagChanged(): void {
    if (this.isOpen) this.refreshCostItem();
    this.checkTip();
  }

  // --- Red dots
  getRDTip(): boolean {
    return this._hasFree;
  }

  protected override checkTip(): void {
    // Before the first state neither free draws nor tasks are known, so the dots are left as they
    // are.
    if (!this._player) return;
    this.Master.updateSubActTipByManager(this.MAIN_TYPE, this.SUB_TYPE, this.getRDTip(), this._held > 0);
    this.setTip(starTasks(this._player).some(canClaim));
  }

  /** The dots of the way to the tasks and the week card, which this panel knows, too. */
  setTip(taskTip: boolean): void {
    const { _player: state, MAIN_TYPE } = this;
    if (!state) return;
    const nights = TplTable.getTbl(AstrologyWeekCardTpl).getFlattenList();
    // A night is due once its day has come, the card is lit and its bit in `weeklog` is still 0.
    // Night n has bit n - 1: on day 3 with a `weeklog` of 5, binary 101, nights 1 and 3 are
    // claimed and night 2 is due.
    const isDue = ({ days }: AstrologyWeekCardTpl): boolean =>
      days <= state.day && state.weekcard && !((state.weeklog >>> (days - 1)) & 1);
    const weekTip = nights.some(isDue);
    // The first two calls feed the dots bound in `initPanel`, the last two tell the master the
    // same for the sub-activities.
    RDBinder.sendTip(this, RDType.ASTROLOGYTASK, taskTip);
    RDBinder.sendTip(this, RDType.ASTROLOGYWEEK, weekTip);
    this.Master.updateSubActTip(MAIN_TYPE, TASKS, taskTip);
    this.Master.updateSubActTip(MAIN_TYPE, WEEK_CARD, weekTip);
  }
}

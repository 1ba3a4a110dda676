/*
 * Runs the farm's screen and turns server messages into changes of one Farm, which FarmCardPanel
 * also reads through this manager. A 2.77 message replaces the state of plots and seeds; a 2.79
 * message answers a request, and on success its query type decides what closes, what is redrawn
 * and which effect plays. One mode (tend, next or improve) governs cells and buttons. While a
 * sowing or a land upgrade awaits its answer, new state is stored but the plots are not redrawn.
 * The tips are worked out again after such changes and when the next plot has rested.
 */
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { ClickPos, IconGrid, Reply } from '#game';
import {
  ClickPosReceiver,
  FuncOpenTpl,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
  UITools,
} from '#game';
import { PfApi } from '#src/pf/PfApi';
import { farmUI } from '#views';
import { AllSeedPanel } from './AllSeedPanel';
import type { SeedEntry } from './Farm';
import { Farm } from './Farm';
import { FarmCardPanel } from './FarmCardPanel';
import { FarmCmd } from './FarmCmd';
import { FarmReqType } from './FarmReqType';
import { AT_ONCE, doesAtOnce, RESET_PRICE } from './farmRules';
import type { FarmMode, LandCell, PlotTap } from './LandCell';
import { LandUpPanel } from './LandUpPanel';
import { SeedPanel } from './SeedPanel';

const FUNCTION = 77;
const RULES = 1093; // 1. 种子落地就熟，随时可以收。要歇的是地：种下一茬后，歇好了才能再种。 2. …
const CARD_FIRST = 1977; // 激活药圃卡后可使用预播
const CARD_FIRST_ALL = 1978; // 激活药圃卡后可使用一键预播
const TAKEN = 1974; // 今日奖励已领取
const FOR_EVER_WORDS = 1972; // 永久药圃卡已激活
const DAYS_WORDS = 2571; // 药圃月卡剩余&1&天
const PETALS = '1119';
const SOWN = '1117';
const FLASH = '1124';
const IMPROVED = '1125';
const NONE = -1;
/** Where the outer buttons stand, from the middle. */
const SIDE = -242;
const BESIDE = -130;
/** Ms behind the end of a rest. */
const LATER = 500;
/** How far the seeds reach over the plot below them. */
const OVERLAP = 64;
const NOT_RAISED = 68824000; // 这次没长进，种子还要再想想

/** A small farm: seeds are sown, harvested, and sown again when the earth has rested. */
export class FarmManager extends ManagerBase<farmUI> {
  static override readonly FUN_ID = FUNCTION;
  readonly farm = new Farm();
  /** The quality of the seed that its panel shows. */
  seedQua = 1;
  private _mode: FarmMode = 'tend';
  /**
   * Set through sow and cleared by any 2.79 answer or a new login; while it is set, _synced leaves
   * the plots as they look.
   */
  private _isSow = false;
  /** The plot whose land is being improved, and the one whose seeds are offered. */
  private _upLand = NONE;
  /**
   * Plots count from 1, so -1 matches none and farm.land gives null for it.
   */
  private _curIndex = NONE;
  private _icon: IconGrid | null = null;

  constructor() {
    super(farmUI);
  }

  protected override initManager(): void {
    ClickPosReceiver.unshift('farm', (click) => this._placeSeeds(click));
    this.follow({
      [FarmCmd.MSG_INFO]: this._synced,
      [FarmCmd.RET_INFO]: this._answered,
      '13.21': this._cardsChanged,
      '2.47': this._loggedIn,
      playerLevelChange: () => timer.once(1000, this, this._grown),
    });
    // checkTip asks for availability itself, so it can run whether or not the farm is open to the
    // player.
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, () => this.checkTip());
  }

  // --- What the farm's other panels ask
  /** Of ten minutes of rest. */
  get cost(): number {
    return GamePlayTpl.queryValueByID(RESET_PRICE);
  }
  get preSet(): boolean {
    return this._mode === 'next';
  }
  /**
   * False goes back to tend from whichever mode is on, not just from next.
   */
  set preSet(value: boolean) {
    this._turnTo(value ? 'next' : 'tend');
  }
  get show(): boolean {
    return this._mode === 'improve';
  }
  set show(value: boolean) {
    this._turnTo(value ? 'improve' : 'tend');
  }
  /** A seed is on its way: plots keep their look until it has been sown. */
  set sow(value: boolean) {
    this._isSow = value;
  }
  set upLand(plot: number) {
    this._upLand = plot;
  }
  set seedVis(visible: boolean) {
    // Forgetting the plot keeps a later refreshSeed from bringing the list back.
    if (!visible) this._curIndex = NONE;
    if (this._isBuilt) this._ui.boxSeed.visible = visible;
  }

  /** Offers the seeds for a plot. */
  renderSeed(plot: number, grade: number): SeedEntry[] {
    const entries = this.farm.seedsFor(plot, grade, this.preSet);
    this._ui.listSeed.array = entries;
    this.seedVis = true;
    this._curIndex = plot;
    return entries;
  }

  /**
   * Runs after a sync or a change of quality. With no plot chosen or the panel closed it does
   * nothing, so renderSeed is not called without a view to fill.
   */
  refreshSeed(): void {
    const land = this.farm.land(this._curIndex);
    if (land && this.isOpen) this.renderSeed(land.fieldindex, land.fieldlandindex);
  }

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(FUNCTION);
    const { cards, isRipe, isDue } = this.farm;
    const gift = isOpen && cards.hasAny && !cards.isTaken;
    RDBinder.sendTip(this, RDType.FARM, gift || (isOpen && isRipe));
    RDBinder.invite(this, RDType.FARM, isOpen && isDue);
    RDBinder.sendTip(this, RDType.FARM_RWD, gift);
    // The next plot that has rested lights it again.
    timer.clear(this, this.checkTip);
    // A rest of 60000 ms sets the timer to 60500, when restOf already gives 0. With no plot
    // resting the value is infinite and no timer is set.
    const { nextRested } = this.farm;
    if (isOpen && Number.isFinite(nextRested)) timer.once(nextRested + LATER, this, this.checkTip);
  }

  /**
   * A method of its own because checkTip clears its own timer: a delayed call registered as
   * checkTip would be dropped by any check that ran in the second between.
   */
  private _grown(): void {
    this.checkTip();
  }

  // --- What the server tells
  /** What was being sown before is known by now. */
  private _loggedIn(): void {
    // Left set, these two would keep _synced from redrawing the plots until some answer came.
    this._isSow = false;
    this._upLand = NONE;
    if (this.isOpen) this.refreshPanel();
    this.checkTip();
  }

  private _synced(state: Reply<'2.77'>): void {
    // Comes first, since everything below reads the new state.
    this.farm.update(state);
    this.refreshSeed();
    if (!this._isSow && this._upLand === NONE) this.refreshPanel();
    if (LandUpPanel.getMe().isOpen) LandUpPanel.getMe().showMe(null, true);
    if (SeedPanel.getMe().isOpen) SeedPanel.getMe().renderLeft();
    this.refreshAllBtn();
    this.checkTip();
  }

  private _answered(result: Reply<'2.79'>): void {
    SendMsgTools.msgByOper(FarmCmd.RET_INFO, result.thecode);
    if (result.thecode === 0) this._succeeded(result);
    // Cleared last, and after a failure too: the land upgrade above still needs _upLand to find
    // its cell.
    this._isSow = false;
    this._upLand = NONE;
  }

  private _succeeded({ parm1, parm2, parm3, querytype }: Reply<'2.79'>): void {
    const { farm } = this;
    switch (querytype) {
      case FarmReqType.UP_SEED:
        // Here the answer holds seed and quality; for a seed that is to follow, it holds plot,
        // seed and quality.
        farm.raised(parm1, parm2);
        this._raised(parm2);
        break;
      case FarmReqType.UP_PRE_SEED:
        farm.raisedFor(parm1, parm2, parm3);
        this._raised(parm3);
        break;
      case FarmReqType.SOW_SEED:
        // Must run before _chosen, which hides the seeds and so resets _curIndex, the plot on
        // which the effect plays.
        this._playSowEff();
        this._chosen();
        break;
      case FarmReqType.PRE_SEED:
      case FarmReqType.CANCEL_PRE:
        this._chosen();
        break;
      case FarmReqType.UP_LAND:
        LandUpPanel.getMe().closeMe();
        this._chosen();
        // Plot 3 has its cell at index 2; without a known plot the effect is left out but the
        // panel is still redrawn.
        if (this._isBuilt && this._upLand !== NONE) ResGetTools.playSkEffect(this._cells[this._upLand - 1], IMPROVED);
        this.refreshPanel();
        break;
      case FarmReqType.GET_RWD:
        if (this.isOpen && parm3) this._cells[parm1 - 1]?.showGain(parm2, parm3);
        break;
      case FarmReqType.ALL_GET:
        if (this._isBuilt) for (const cell of this._cells) cell.stopSowing();
        this.refreshPanel();
        break;
    }
  }

  private _raised(quality: number): void {
    // Compared before the field is overwritten: an unchanged quality means that the request went
    // through but raised nothing.
    if (quality === this.seedQua) SendMsgTools.message(StrTools.toStr(NOT_RAISED));
    this.seedQua = quality;
    if (SeedPanel.getMe().isOpen) SeedPanel.getMe().showMe(null, true);
    this.refreshSeed();
  }

  private _chosen(): void {
    this.seedVis = false;
    SeedPanel.getMe().closeMe();
  }

  private _cardsChanged({ info }: Reply<'13.21'>): void {
    // Without a farm card in the message, the card panel stays open and nothing is redrawn.
    if (!this.farm.cards.update(info)) return;
    FarmCardPanel.getMe().closeMe();
    this.refreshPanel();
    this.refreshAllBtn();
    this.checkTip();
  }

  // --- The screen
  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    ResGetTools.playSkEffect(_ui.boxPetals, PETALS, 'texiao', true);
    RDBinder.bindRD(_ui.imgTipRwd, RDType.FARM_RWD);
    _ui.on('click', this, this._tapped);
    _ui.ctnCardRwd.on('click', this, this._claim);
    _ui.boxEff.on('click', this, () => FarmCardPanel.getMe().openByIndex(1));
    const taps = {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnUp: () => {
        this.show = !this.show;
      },
      btnPre: () => {
        if (this._hasCard(CARD_FIRST)) this.preSet = true;
      },
      btnEndPre: () => {
        this.preSet = false;
      },
      btnMonCard: () => FarmCardPanel.getMe().openMe(),
      btnMonCardTequan: () => FarmCardPanel.getMe().openMe(),
      btnAll: () => this.sendRpcNotice(FarmCmd.REQ_INFO, { querytype: FarmReqType.ALL_GET }),
      btnAllPre: () => this._hasCard(CARD_FIRST_ALL) && this._sowAll(true),
      btnAllSow: () => this._sowAll(false),
    };
    // Each key must be the name of a button in the view, as it is looked up there; the cast is
    // needed because Object.entries gives plain strings.
    for (const [name, tap] of Object.entries(taps)) _ui[name as keyof typeof taps].on('click', this, tap);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    for (const cell of this._cells) cell.stopSowing();
    // The mode outlives a closing, so each opening starts again from tend.
    this._turnTo('tend');
    this.refreshPanel();
  }

  private get _isBuilt(): boolean {
    // Tells whether the view has been loaded. Server messages can come before that, when there is
    // nothing to draw on.
    return !!this.uiLoader?.view;
  }

  /**
   * In the order of the plots: the cell of plot n is at index n - 1.
   */
  private get _cells(): LandCell[] {
    const { box0, box1, box2, box3, box4, box5 } = this._ui;
    return [box0, box1, box2, box3, box4, box5];
  }

  refreshPanel(): void {
    if (!this._isBuilt) return;
    const { _ui, farm } = this;
    const { actForever, daysLeft, hasAny, isAct } = farm.cards;
    // farm.plots has an entry for each of the six cells, with locked land where the server sent
    // none.
    for (const [i, land] of farm.plots.entries()) this._cells[i].dataSource = land;
    _ui.labLeft.innerHTML = actForever
      ? StrTools.getLocalText(FOR_EVER_WORDS)
      : isAct
        ? StrTools.getLocalText(DAYS_WORDS, [' ', daysLeft])
        : '';
    _ui.btnMonCard.visible = !hasAny && PfApi.getMe().canPay();
    _ui.boxCardRwd.visible = hasAny;
    _ui.boxEff.visible = !actForever && PfApi.getMe().canPay();
    if (hasAny) this._renderGift();
  }

  private _renderGift(): void {
    const { _ui } = this;
    const { isTaken, paying } = this.farm.cards;
    // The earlier icon is handed in and the result kept for the next call; without a daily item
    // the last icon stays.
    if (paying.daily) this._icon = UITools.refreshIcon(_ui.ctnCardRwd, this._icon, paying.daily);
    if (this._icon) this._icon.canOperate = false;
    _ui.ctnCardRwd.gray = _ui.got.visible = isTaken;
    _ui.labGot.text = paying.passed;
  }

  private _claim(): void {
    // With both cards running, paying gives the one for ever, so that type is requested.
    const { isTaken, paying } = this.farm.cards;
    if (isTaken) SendMsgTools.messageLocalText(TAKEN);
    else this.sendRpcNotice('13.20', { type: paying.type });
  }

  private _turnTo(mode: FarmMode): void {
    this._mode = mode;
    if (!this._isBuilt) return;
    for (const cell of this._cells) cell.showMode(mode);
    // The list was made for the former mode, and seedsFor picks other qualities for sowing now
    // than for what follows.
    this.seedVis = false;
    this.refreshAllBtn();
  }

  refreshAllBtn(): void {
    if (!this.isOpen) return;
    const { preSet: isPre, show: isUp, _ui } = this;
    // False while land is being improved, which hides all three buttons for all plots.
    const atOnce = !isUp && offersAll();
    const { cards, isRipe } = this.farm;
    _ui.btnUp.visible = !isPre;
    _ui.btnUp.centerX = isUp ? 0 : SIDE;
    _ui.btnUp.label = isUp ? '升级完成' : '升级药田';
    // Without a card it leads to one.
    _ui.btnPre.visible = !isPre && !isUp && (cards.hasAny || PfApi.getMe().canPay());
    _ui.btnAllPre.visible = isPre && atOnce;
    _ui.btnAllSow.visible = !isPre && !isRipe && atOnce;
    _ui.btnAll.visible = !isPre && isRipe && atOnce;
    _ui.btnEndPre.visible = isPre;
    // Relies on the visibility set above: at -130 it leaves room for btnAllPre, and alone it takes
    // the middle.
    _ui.btnEndPre.centerX = _ui.btnAllPre.visible ? BESIDE : 0;
  }

  private _hasCard(refusal: number): boolean {
    const { hasAny } = this.farm.cards;
    if (!hasAny) SendMsgTools.messageLocalText(refusal);
    return hasAny;
  }

  private _sowAll(isPre: boolean): void {
    AllSeedPanel.getMe().showPanel({ land: this.farm.lands }, isPre, this.farm.cards.hasAny);
  }

  /** Above the plot that was tapped; the pointer shows which. */
  private _placeSeeds({ data, x, y }: ClickPos): void {
    // A click that carries no data, or whose data has show unset, puts the list away instead of
    // placing it.
    if (!(data as PlotTap | undefined)?.show) {
      this.seedVis = false;
      return;
    }
    const { boxSeed, boxSeedJianTou, boxLand } = this._ui;
    const at = boxLand.globalToLocal(x, y);
    // The lower edge ends 64 below the tap: for a tap at 400 and a height of 200 the top is at 264
    // and the bottom at 464.
    boxSeed.y = at.y - boxSeed.height + OVERLAP;
    // The box keeps its x; just the arrow moves sideways, to the tap's distance from it.
    boxSeedJianTou.x = at.x - boxSeed.x;
  }

  /** A tap beside plots and seeds puts the seeds away. */
  private _tapped({ target }: PointerInput): void {
    const { boxLand, boxSeed } = this._ui;
    if (!UITools.isBelong(target, boxLand) && !UITools.isBelong(target, boxSeed)) this.seedVis = false;
  }

  private _playSowEff(): void {
    const land = this.farm.land(this._curIndex);
    const cell = this._isBuilt && land ? this._cells[land.fieldindex - 1] : null;
    if (!cell || !land) return;
    cell.beginSowing();
    const bed = cell.nodes.land;
    const grow = (): void => {
      // All may have been harvested meanwhile.
      if (!cell.isInSeedEffect) return;
      ResGetTools.playSkEffect(bed, FLASH);
      cell.magnifySeed();
    };
    const sown = ResGetTools.playSkEffect(bed, SOWN);
    // Growth waits for the sowing effect to stop; if none was created there is no event to wait
    // for, so it follows directly.
    if (sown) sown.once('stopped', this, grow);
    else grow();
  }
}

/** Whether there are buttons for all plots. */
function offersAll(): boolean {
  const row = FuncOpenTpl.queryByID(AT_ONCE);
  if (!row) return false;
  // Keyed like the player's own values below, so that doesAtOnce can set level, day and vip
  // against each other.
  const needed = { level: row.dwOpenLevel, day: row.daysOpen, vip: row.reqVip };
  const { openSrvDay: day } = MyLogicData.data;
  return doesAtOnce(needed, { level: MyLogicData.getLevel(), day, vip: MyLogicData.VipLev });
}

/*
 * Holds the server's state of a reward pass and turns it into a ladder of rows, a panel and red
 * dots. Message 13.39 replaces the pass info and redraws an open panel, 28.4 replaces the list of
 * running events, and both schedule checkTip. renderView and checkTip both build their rows
 * through getListArrByType, so the panel and the dots follow the same rules. Subclasses adapt it
 * by overriding the score, the row filter, the captions or the way it registers.
 */
import type { PointerInput, View } from '#engine';
import { timer } from '#engine';
import type { MainIconStatus, pbWarHornfos, pbWarHornInfo } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { TimerCountMode } from '#src/game/orv/render/sysTools/utils/timer/TimerCountMode';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { RDBinder } from '#src/gamePlay/proxys/renderImpl/sysImple/RDBinder';
import { RDType } from '#src/gamePlay/proxys/renderImpl/sysImple/RDType';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { single } from '#src/kelto/framework/single';
import { kaoshangUI } from '#views';
import type { BottomViewInfo } from '../../bottomView/BottomViewInfo';
import { FramedPanel } from '../../bottomView/FramedPanel';
import type { PassRow } from '../PassRow';
import { isClaimable, passRows, showNext } from '../PassRow';
import type { PassSource } from '../passSources';
import { PassSources } from '../passSources';
import { RewardBuy } from '../RewardBuy';
import { RewardTpl } from '../RewardTpl';
import { RewardType } from '../RewardType';

const CLOSED = 2124; // &0&尚未开启
const FIRST_ROUND = 1;
/** `countTimeType` of passes that a function opens. */
const BY_FUNCTION = 2;

/**
 * The reward pass of an event. The event's window makes it in its constructor and keeps it:
 * `readonly jinDanKaoShang = new RewardBaseManager(10, this.RdType, RewardType.EGG_REWARD, this)`
 */
export class RewardBaseManager extends FramedPanel<kaoshangUI> implements PassSource {
  static override readonly FUN_ID: number = 231;
  /**
   * The constructor hands these four to the base class in one object. An initializer added here
   * would run after that call and replace any value set there.
   */
  readonly mainType!: number;
  readonly RdType!: number;
  readonly rewardType!: number;
  /** The event's window. */
  readonly Master!: object | null;
  /**
   * Keyed by pass type. Each sync replaces the whole content, so a missing key means that the
   * server did not list the pass.
   */
  protected readonly _info = new Map<number, pbWarHornInfo>();
  private _activities: readonly MainIconStatus[] = [];
  private readonly _ticker = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  /** The red dot of one pass. */
  static getRDType(kind: number): number {
    return RDType.genType(RewardBaseManager.FUN_ID, kind, 0);
  }

  /** `uiClass` has the nodes of the common scene, and cells of its own. */
  constructor(
    mainType: number,
    RdType: number,
    rewardType: number,
    Master: object | null,
    uiClass: new () => View = kaoshangUI,
  ) {
    super(uiClass as new () => kaoshangUI, null, null, false, { mainType, RdType, rewardType, Master });
    single(PassSources).set(rewardType, this);
    this._ticker.timerListener = (_, text) => (this._ui.labTime.text = text);
  }

  protected override initManager(): void {
    this.follow({
      '13.39': this._synced,
      '2.47': this._checkLater,
      '28.29': this.dayBegan,
    });
    // checkTip sends no dots while the function is closed, so it has to run again once the
    // function opens.
    SysRef.funcopenManager.registerFunOpenListener(this.FUN_ID, () => this.checkTip());
    this.register();
  }

  /** Joins the event: its icon has a tab for the pass. */
  protected register(): void {
    this.follow({ '28.4': ({ infos }) => this._listed(infos) });
    // The same two dots that sendRed switches: one for this pass, one handed in by the event. Keep
    // both places in step.
    const dots = [RewardBaseManager.getRDType(this.rewardType), this.RdType] as const;
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [...dots, `${this.rewardType}`]);
  }

  // --- What subclasses may answer in their own way
  /** Its event may have ended. */
  protected dayBegan(): void {
    this.closeMe();
  }
  get activityIsOpen(): boolean {
    // Until 28.4 has arrived the list is empty and the event counts as closed.
    return this._activities.some(({ mainid }) => mainid === this.mainType);
  }
  get score(): number {
    return this.getBackInfoNowDay(this.rewardType, 0);
  }
  /** A caption with a value above the ladder. */
  get tipShowVisible(): boolean {
    return false;
  }
  get tipShowLabel(): string {
    return '';
  }
  get tipShowLabValue(): string {
    return '';
  }
  getBackInfoByType(kind: number): pbWarHornInfo | null {
    return this._info.get(kind) ?? null;
  }
  /** The round that runs. */
  getBackInfoGradeByType(kind: number): number {
    // Only missing info falls back to round 1; a step of 0 would be kept as it is.
    return this.getBackInfoByType(kind)?.step ?? FIRST_ROUND;
  }
  getBackInfoNpay(kind: number): boolean {
    return this.getBackInfoByType(kind)?.npay ?? false;
  }
  getBackInfoNowDay(kind: number, none: number): number {
    return this.getBackInfoByType(kind)?.score ?? none;
  }
  getTplArrByTypeAndGrade(kind: number, round: number): readonly RewardTpl[] {
    // An unknown round gives an empty list, so callers can map over it or take its first row
    // without a null check.
    return RewardTpl.roundsOf(kind).get(round) ?? [];
  }
  getTplFirstInfoByTypeAndGrade(kind: number, round: number): RewardTpl | null {
    return this.getTplArrByTypeAndGrade(kind, round)[0] ?? null;
  }
  /** Rows that are not listed. */
  protected getIsPush(_row: RewardTpl): boolean {
    return true;
  }
  /** In place of the threshold. */
  protected getLabPointsLab(_row: RewardTpl): string {
    return '';
  }
  protected clickBtnActCall(): void {
    const first = this._first;
    // Does nothing when the round has no rows or the pass is already bought.
    if (first && !this.getBackInfoNpay(this.rewardType)) RewardBuy.getMe().showMe(first);
  }

  updateInfo({ info }: pbWarHornfos): void {
    // Clearing first drops passes that the message no longer lists; they count as unknown from
    // then on.
    this._info.clear();
    for (const pass of info) this._info.set(pass.type, pass);
    if (this.isOpen) this.renderView();
  }

  // --- The ladder
  getListArrByType(kind: number): readonly PassRow[] {
    const rows = this.getTplArrByTypeAndGrade(kind, this.getBackInfoGradeByType(kind));
    const score = RewardType.getScore(kind);
    const pay = RewardType.getBackInfoNpay(kind);
    const shown = (row: RewardTpl | null): RewardTpl | null => (row && this.getIsPush(row) ? row : null);
    // Neighbours are set before the filter runs, so a hidden one becomes null and is not replaced
    // by the next visible row. With thresholds 10, 20 and 30 and the 20 hidden, the row of 30 has
    // no predecessor.
    return passRows(rows, this.getBackInfoByType(kind), score, pay)
      .filter(({ tpl }) => shown(tpl))
      .map((row) => ({
        ...row,
        preTpl: shown(row.preTpl),
        nextTpl: shown(row.nextTpl),
        labPointsLab: this.getLabPointsLab(row.tpl),
      }));
  }

  getAllKeyAward(): void {
    // Takes the rows as the list last showed them. All claimable orders go out in one message, and
    // with none the player gets a text instead.
    const rows = this.rewardType === -1 ? [] : this._ui.listCusGoods.array.filter(isClaimable);
    if (!rows.length) SendMsgTools.messageLocalText(Texts.NOTHING_TO_CLAIM);
    else this.sendRpcNotice('13.62', { type: this.rewardType, order: rows.map(({ tpl }) => tpl.order) });
  }

  /** Whether the pass can be shown; the flags tell the player why not. */
  getIsShow(
    isTipByKaoShang = false,
    isTipByTimeType = false,
    isTipByBackInfo = false,
    isTipByOtherFunId = false,
  ): boolean {
    const { rewardType: kind } = this;
    if (kind === -1) return false;
    // Name and opening function come from the first round, whichever round is running.
    const first = this.getTplFirstInfoByTypeAndGrade(kind, FIRST_ROUND);
    const isRunning = kind !== 0 && this.activityIsOpen;
    const isKnown = this.getBackInfoByType(kind) !== null;
    // With its flag set, a missing pass info or a closed event is reported here and ends the
    // check, before the functions are asked.
    if ((!isKnown && isTipByBackInfo) || (!isRunning && isTipByOtherFunId)) {
      SendMsgTools.messageLocalText(CLOSED, [first?.name ?? '']);
      return false;
    }
    const { funcopenManager } = SysRef;
    const timed = first?.countTimeType === BY_FUNCTION ? first.funId : 0;
    // The chain stops at the first closed function, so the second one is not asked after the first
    // has failed.
    return (
      funcopenManager.panelCanOpen(this.FUN_ID, isTipByKaoShang) &&
      funcopenManager.panelCanOpen(timed, isTipByTimeType) &&
      isKnown &&
      isRunning
    );
  }

  // --- The panel
  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnIntro: () => RewardType.introFun(this.rewardType),
      btnAct: () => this.clickBtnActCall(),
      btnTen: () => this.getAllKeyAward(),
    });
  }

  protected override afterOpen(): void {
    this.renderView();
    // Needs the list that renderView has just filled. If the first claimable row has index 4, the
    // list scrolls to 2, which puts that row third in sight.
    showNext(this._ui.listCusGoods);
  }

  renderView(): void {
    const { _ui, rewardType: kind } = this;
    // With 0 or -1 there is no pass to draw, so the nodes stay untouched and checkTip is not
    // called from here.
    if (kind === 0 || kind === -1) return;
    this.setTimeVis(kind);
    const round = this.getBackInfoGradeByType(kind);
    RewardType.setBuyBtn(_ui.btnAct, kind, { target: this, fun: this.getBuyBtnStr, args: [kind, round] });
    _ui.btnIntro.visible = RewardType.hasIntro(kind);
    _ui.boxKingRew.visible = this.tipShowVisible;
    _ui.labKingRewName.text = this.tipShowLabel;
    _ui.labKingRew.text = this.tipShowLabValue;
    const rows = this.getListArrByType(kind);
    _ui.boxPass.dataSource = rows;
    _ui.listCusGoods.array = rows;
    _ui.btnTen.gray = !rows.some(isClaimable);
    this.checkTip();
  }

  getBuyBtnStr(kind: number, round: number): string {
    // The button stays without text until the server has sent this pass.
    if (!this.getBackInfoByType(kind)) return '';
    const { rechargeid = 0 } = this.getTplFirstInfoByTypeAndGrade(kind, round) ?? {};
    return RewardType.buyText(this.getBackInfoNpay(kind), rechargeid);
  }

  /** How long the round still runs, in ms; 0 when it never ends. */
  get lastTime(): number {
    const { ntime = 0 } = this.getBackInfoByType(this.rewardType) ?? {};
    // Both times are in seconds. An end at 1000 with the server at 940 gives 60000 ms; a missing
    // or past end gives 0, which hides the time labels and stops the ticker.
    return Math.max(0, 1000 * (ntime - MyLogicData.data.srvSysSec));
  }

  protected setTimeVis(_kind: number): void {
    const { lastTime } = this;
    this._ui.labTimeStr.visible = this._ui.labTime.visible = lastTime > 0;
    if (lastTime > 0) this._ticker.startCount(lastTime);
    else this._ticker.stopCount();
  }

  protected override afterClose(): void {
    // The ticker writes into a label of this panel, so it stops with it; renderView starts it
    // again at the next opening.
    this._ticker.stopCount();
  }

  checkTip(): void {
    const { rewardType: kind } = this;
    let isOn = false;
    // While the function is unavailable no dot is sent, neither on nor off, but the tab state and
    // the mark below are still updated.
    if (SysRef.funcopenManager.sysAvailable(this.FUN_ID)) {
      // The two cheap tests come first, so the ladder is only built for a running event with known
      // info.
      isOn = this.activityIsOpen && !!this.getBackInfoByType(kind) && this.getListArrByType(kind).some(isClaimable);
      this.sendRed(isOn);
    }
    this.showState();
    // The view may not be loaded yet, and a scene may lack the mark.
    const mark = this.uiLoader?.view?.imgTipUp;
    if (mark) mark.visible = isOn;
  }

  protected sendRed(isOn: boolean): void {
    RDBinder.sendTip(this, RewardBaseManager.getRDType(this.rewardType), isOn);
    RDBinder.sendTip(this, this.RdType, isOn);
  }

  /** Tells the event's icon whether the pass has a tab. */
  protected showState(): void {
    SysRef.bottomViewManager.setBtnState(this);
  }

  override nonActivityOpen(_info: BottomViewInfo): boolean {
    // Asks without flags, so none of the reasons for a refusal is requested as a message.
    return this.getIsShow();
  }

  private get _first(): RewardTpl | null {
    // Uses the round that runs, unlike getIsShow, so the purchase offered belongs to the current
    // round.
    return this.getTplFirstInfoByTypeAndGrade(this.rewardType, this.getBackInfoGradeByType(this.rewardType));
  }

  private _synced(body: pbWarHornfos): void {
    // The new info has to be stored before the check is scheduled, since checkTip reads it from
    // the map.
    this.updateInfo(body);
    this._checkLater();
  }

  private _listed(infos: readonly MainIconStatus[]): void {
    this._activities = infos;
    this._checkLater();
  }

  /** Each pass hears of all others, and looks at its whole ladder. */
  protected _checkLater(): void {
    timer.callLater(this, this.checkTip);
  }
}

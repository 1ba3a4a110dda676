import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { ActFrameManager, SkEffect } from '#game';
import {
  ActivityImpl,
  ActivityType,
  GamePlayTpl,
  HeldResult,
  IntroPanel,
  isNewResult,
  keepTick,
  MyLogicData,
  QueryTools,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  showDrawn,
  Texts,
  Time,
  TimerServer,
} from '#game';
import type { pbFruitMachineInfo, pbFruitMachinePrize } from '#netData';
import { xianshizi13UI } from '#views';
import { FruiMachineType } from './FruiMachineType';
import { anySymbol, resultLine } from './resultLine';

const { MASONRY, ORDINARY, queryData, queryOnce, queryPrize, queryTen } = FruiMachineType;
/** Its sub type at every festival. */
const SUB_TYPE = 136;
const CYCLE = 851; // 听潮多少次必得大奖
const FREE = 853; // 听潮每日免费次数
const ITEM = 854; // 听潮用的道具
const DRAWN = 5;
const MACHINE = '1254';
const JACKPOT = '1409';
/** Pulls of the lever before a draw. */
const PULLS = 3;
const BUSY = 538; // 正在抽奖，请稍候
const TO_GUARANTEE = 259; // 再抽&0&次必得大奖
const RULES = 1400; // 1. 使用道具进行抽奖，每日有免费次数。 2. 抽到一定次数，必得大奖。 3. …
/** Ms between the wheels as they come to rest. */
const APART = 180;
/** Ms for a look at their line. */
const LOOK = 400;

/** The mill by the tide: three wheels turn, and their line tells how good the prizes are. */
export class FruitMachineManager extends ActivityImpl<xianshizi13UI> {
  freeCount = 0;
  guarantCount = 0;
  /** Who holds the seat at the sluice, and for how many seconds. */
  namewei = '';
  onPlaceTime = 0;
  /** Local ms at which they took it. */
  lastTime = 0;
  /** Minutes after which the seat is free again. */
  readonly num: number = 30;
  gradeInfo: number = ORDINARY;
  skinPt: readonly string[] = [];
  skip = false;
  /** A draw was shown, and its prizes are on their way. */
  isjiesuan = false;
  private _lotteryType: number = queryOnce;
  /** A draw: the lever is pulled, the server is awaited, the wheels come to rest, and the prizes are awaited there. */
  private _phase: 'rests' | 'pulls' | 'waits' | 'lands' = 'rests';
  private sk: SkEffect | null = null;
  /** The result, while the wheels still turn. */
  private readonly _result = new HeldResult();
  /** The best result is celebrated before its prizes come. */
  private _isFeast = false;

  constructor(type: number = ActivityType.FEST, subType = SUB_TYPE, master: ActFrameManager = SysRef.festActManager) {
    super(type, subType, master, xianshizi13UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.179': this._told,
      '28.184': this.backLottery,
      '2.47': this._back,
      itemCmdUpdateBagItem: this._bagChanged,
    });
    SendMsgTools.addOperMsgHandler('28.178', (_, code) => code !== 0 && this._refused());
  }

  private get _qjItem(): number {
    return GamePlayTpl.queryValueByID(ITEM);
  }
  private get _freeLeft(): number {
    return Math.max(0, GamePlayTpl.queryValueByID(FREE) - this.freeCount);
  }
  private get _wheels() {
    return [this._ui.item1, this._ui.item2, this._ui.Item3];
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    keepTick(_ui.checkEffect, 'millSkips', (on) => (this.skip = on));
    _ui.boxWheels.on('click', this, this._hurry);
    _ui.oh.on('click', this, () => SysRef.fruitMachineTargetRewardManager.openMe());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.sendRpcNotice('28.178', { queryType: queryData });
    this.sk ??= ResGetTools.playSkEffect(this._ui.BoxModel, MACHINE, 'loop', true);
    timer.loop(1000, this, this.updateTime);
    this.refreshCost();
  }

  /** What was drawn shows even so. */
  protected override afterClose(): void {
    timer.clearAll(this);
    this._stopEffect();
    this._phase = 'rests';
    for (const wheel of this._wheels) wheel.rest();
    if (this._isFeast) this._askPrizes();
    this._result.show();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnOne) this.reqGet(queryOnce);
    else if (target === _ui.btnTen) this.reqGet(queryTen);
    else if (target === _ui.btnIntro2) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.BntRewardPreview) SysRef.fruiMachineRewardManager.openMe();
    else if (target === _ui.BntRaffleRecord) SysRef.fruitMachineRaffleRecordManager.openMe();
  }

  // --- Drawing
  /** Once or ten times, as `FruiMachineType` numbers it. */
  reqGet(type: number): void {
    const draws = type === queryTen ? 10 : 1;
    const isFree = draws === 1 && this._freeLeft > 0;
    if (this._phase !== 'rests') SendMsgTools.messageLocalText(BUSY);
    else if (isFree || !MyLogicData.isNotEnough([{ id: this._qjItem, count: draws }], Texts.NOT_ENOUGH_ITEMS)) {
      this._phase = 'pulls';
      this._lotteryType = type;
      // Another draw may be asked for from its prizes, after the page has closed.
      if (this.skip || !this.isOpen) this._request();
      else {
        for (const wheel of this._wheels) wheel.turn();
        this.payEff(type);
      }
    }
  }

  /** The sluice opens, and water strikes the wheels. */
  payEff(type: number, count = PULLS): void {
    this._stopEffect();
    this.sk = ResGetTools.playSkEffect(this._ui.BoxModel, MACHINE, 'open', false, 0, true, () => {
      // It also ends when the player doesn't wait for it.
      if (!this.isOpen || this._phase !== 'pulls') return;
      if (count > 1) this.payEff(type, count - 1);
      else this._request();
    });
  }

  /** A tap on the wheels: no more waiting. */
  private _hurry(): void {
    if (this._result.isHeld) {
      for (const [i, wheel] of this._wheels.entries()) wheel.showResult(this.skinPt[i]);
      this._landed();
    } else if (this._phase === 'pulls') this._request();
  }

  private _request(): void {
    this._phase = 'waits';
    this._stopEffect();
    if (this.isOpen) this.sk = ResGetTools.playSkEffect(this._ui.BoxModel, MACHINE, 'loop', true);
    this.sendRpcNotice('28.178', { queryType: this._lotteryType });
  }

  private _stopEffect(): void {
    this.sk?.dispose();
    this.sk = null;
  }

  private _told(body: pbFruitMachineInfo): void {
    this.guarantCount = body.guarantCount;
    this.freeCount = body.freeCount;
    if (body.retcode !== 0 && body.retcode !== DRAWN) this._refused();
    if (!this.isOpen) {
      if (body.retcode === DRAWN) this._askPrizes();
      this.checkTip();
      return;
    }
    this.onPlaceTime = body.onPlacePlayerTime;
    this.lastTime = Time.nowMs - 1000 * body.onPlacePlayerTime;
    if (body.retcode === 0 || body.retcode === DRAWN) this.namewei = body.onPlacePlayerName;
    if (body.retcode === DRAWN) {
      this.gradeInfo = body.gradeInfo;
      this.skinPt = resultLine(body.gradeInfo);
      if (body.gradeInfo > 0) this.sendQuer();
    }
    this.renderPanel();
    this.checkTip();
  }

  /** Shows how good the draw was, and asks for its prizes. */
  sendQuer(): void {
    const { _ui, skinPt, skip } = this;
    if (skip) {
      for (const [i, wheel] of this._wheels.entries()) wheel.show([anySymbol(), skinPt[i], anySymbol()]);
      this._askPrizes();
      return;
    }
    this._land();
    this._isFeast = this.gradeInfo === MASONRY;
    const ask = (): void => {
      if (this._isFeast) this._askPrizes();
    };
    if (this._isFeast) ResGetTools.playSkEffect(_ui.bgEffModel, JACKPOT, 'texiao', false, 0, true, ask);
    else this._askPrizes();
  }

  private _askPrizes(): void {
    this._isFeast = false;
    this.isjiesuan = true;
    this.sendRpcNotice('28.178', { queryType: queryPrize });
  }

  /** One wheel after the other. */
  private _land(): void {
    this._phase = 'lands';
    let turning = this._wheels.length;
    const landed = (): void => {
      turning--;
      if (turning === 0) timer.once(LOOK, this, this._landed);
    };
    for (const [i, wheel] of this._wheels.entries())
      timer.once(1 + i * APART, wheel, () => wheel.land(this.skinPt[i], landed));
  }

  private _landed(): void {
    timer.clear(this, this._landed);
    if (this._phase === 'lands') this._phase = 'waits';
    this._result.show();
  }

  backLottery({ errcode, info, number }: pbFruitMachinePrize): void {
    if (!errcode && info.length && isNewResult(number, 'mill')) {
      this.isjiesuan = false;
      const draws = info.length > 1 ? 10 : 1;
      const cost = { type: this._qjItem, value: draws };
      const again = (): void => this.reqGet(draws === 10 ? queryTen : queryOnce);
      this._result.hold(info, () => {
        this._rest();
        showDrawn(info, draws, cost, this.isOpen ? again : null);
      });
      if (this._phase !== 'lands') this._result.show();
    } else {
      if (errcode) SendMsgTools.msgByOper('28.184', errcode);
      this._rest();
    }
    if (this.isOpen) this.renderPanel();
  }

  /** The line is there again: nothing comes any more that was asked for before. */
  private _back(): void {
    this._landed();
    this._rest();
  }

  /** Why may come with the command of the prizes, or not at all. */
  private _refused(): void {
    if (this._phase !== 'pulls') this._rest();
  }

  private _rest(): void {
    if (this._phase === 'rests') return;
    this._phase = 'rests';
    if (this.isOpen) for (const wheel of this._wheels) wheel.rest();
  }

  // --- What it shows
  protected override renderPanel(): void {
    const { _ui } = this;
    const left = Math.max(0, GamePlayTpl.queryValueByID(CYCLE) - this.guarantCount);
    _ui.desc.innerHTML = StrTools.formatHTML(StrTools.getLocalText(TO_GUARANTEE, [left]));
    _ui.num.text = `${left}`;
    _ui.bxName.text = this.namewei || StrTools.getLocalText(Texts.NOBODY_YET);
    _ui.bxtime.visible = this.namewei !== '';
    _ui.bxtime.text = this.onPlaceTime ? TimerServer.getDownStrBySec(Time.nowMs - this.lastTime) : '';
    this.refreshCost();
  }

  refreshCost(): void {
    const { _qjItem: type, _ui } = this;
    const isFree = this._freeLeft > 0;
    _ui.boxCost1.setItem({ type, value: 1 });
    _ui.boxCost10.setItem({ type, value: 10 });
    _ui.tipTen.visible = this._hasTen;
    _ui.boxCost1.visible = !isFree;
    _ui.free.visible = _ui.tipOne.visible = isFree;
  }

  private get _hasTen(): boolean {
    return QueryTools.getItemCountByID(this._qjItem) >= 10;
  }

  private _bagChanged(): void {
    if (this.isOpen) this.refreshCost();
    this.checkTip();
  }

  /** The clock of the seat. */
  updateTime(): void {
    if (!this.namewei) return;
    const { _ui } = this;
    const held = Time.nowMs - this.lastTime;
    this.onPlaceTime = Math.floor(held / 1000);
    _ui.bxtime.text = TimerServer.getDownStrBySec(held);
    if (this.onPlaceTime < 60 * this.num) return;
    this.namewei = _ui.bxtime.text = '';
    _ui.bxName.text = StrTools.getLocalText(Texts.NOBODY_YET);
  }

  protected override checkTip(): void {
    const { MAIN_TYPE, SUB_TYPE } = this;
    this.Master.updateSubActTipByManager(MAIN_TYPE, SUB_TYPE, this._freeLeft > 0, this._hasTen);
  }
}

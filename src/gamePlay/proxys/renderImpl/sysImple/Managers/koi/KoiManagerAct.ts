/*
 * Runs the tab of a daily draw: it asks the server for the state, keeps the last answer and draws
 * the panel from it. Each '31.214' passes through one handler, which also refreshes an open list
 * of winners and plays the leap when the round has moved on. Countdown and panel work together: at
 * zero the server is asked again, and its answer brings the next round. One-off timers bridge the
 * time between a draw and midnight, and closing the tab clears them.
 */
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { ActFrameManager, RmbTpl } from '#game';
import {
  ActivityImpl,
  ActivitySubTpl,
  IntroPanel,
  ItemTool,
  MyLogicData,
  RmbTpl as Packs,
  ResGetTools,
  StrTools,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { stLuckyFishData } from '#netData';
import { xianshizi6UI } from '#views';
import { KoiLotteryNames } from './KoiLotteryNames';
import { KoiWatchRewards } from './KoiWatchRewards';
import { missingFor, secondsToDraw } from './koiRules';

const RULES = 1099; // 1. 买一份鱼食，就投喂一次。投喂越多，机会越大。 2. 全泽每投喂100次，当…
const LEAP = '1189';
const TIMES = 1422; // &0&次
const DRAWN = 648; // 已开奖
const DAY = 86_400;

/** The pond: whoever feeds the fish today may win its prize at ten in the evening. */
export class KoiManagerAct extends ActivityImpl<xianshizi6UI> {
  /**
   * Null until the first answer; the readers then fall back to round 0, no purchases and an empty
   * log.
   */
  private _koiData: stLuckyFishData | null = null;
  private readonly _toDraw = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, xianshizi6UI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '31.214': this._told });
    this.followOpen({ rechargechanged: this.renderPanel });
  }

  private _told(data: stLuckyFishData): void {
    // Compared before the old data is replaced. The first answer has nothing to compare with, so
    // opening the game late plays no leap.
    const isDrawn = !!this._koiData && data.rounds > this._koiData.rounds;
    this._koiData = data;
    if (!this.isOpen) return;
    this.renderPanel();
    if (KoiLotteryNames.getMe().isOpen) this._showNames();
    // The fish leap to whoever has won.
    if (isDrawn) ResGetTools.playSkEffect(this._ui.boxLeap, LEAP, 'texiao', false);
  }

  /** The day for which the fish are fed, from 0 on; one more once all were drawn. */
  private get _currentRound(): number {
    return Math.max(0, this._koiData?.rounds ?? 0);
  }
  private get _isEnd(): boolean {
    // Without the check on length, templates not yet there would give 0 >= 0 and end the event at
    // once.
    return this._subTpls.length > 0 && this._currentRound >= this._subTpls.length;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._toDraw.timerListener = (rest, text) => {
      this._ui.txtRewardTime.text = rest > 0 ? text : StrTools.getLocalText(DRAWN);
      if (rest > 0) return;
      // Asks a second after zero, when the draw is due, so that the answer can carry the new
      // round.
      timer.once(1000, this, this._look);
    };
  }

  /** All feed the same fish. */
  protected override afterOpen(): void {
    super.afterOpen();
    this.keepAsking(this._look);
  }

  private _look(): void {
    this.sendRpcNotice('28.21', { mainid: this.MAIN_TYPE, subid: this._subid });
  }

  protected override afterClose(): void {
    // Drops a pending question or redraw, which would otherwise still fire on a closed panel.
    timer.clearAll(this);
    this._toDraw.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.lotteryNames) this._showNames();
    else if (target === _ui.imgWatchReward) KoiWatchRewards.getMe().show(this.prizes);
  }

  private _showNames(): void {
    const { allNum = 0, log = [] } = this._koiData ?? {};
    KoiLotteryNames.getMe().open(allNum, this._currentRound, this._subTpls.length, log);
  }

  /** A row for each day. */
  get prizes(): readonly ActivitySubTpl[] {
    return ActivitySubTpl.queryByMainID(this.Master.getSubID(this.MAIN_TYPE, this.SUB_TYPE));
  }

  private get _giftTpl(): readonly RmbTpl[] {
    return Packs.ofEntry(this._subid).toSorted((a, b) => a.order - b.order);
  }

  protected override renderPanel(): void {
    const { _currentRound: round, _info, _isEnd, _ui } = this;
    const { allNum = 0, getNum = 0 } = this._koiData ?? {};
    const missing = missingFor(allNum);
    const now = MyLogicData.data.srvSysSec;
    // Zero between a draw and midnight. With round 1 just begun at 79200 seconds, passed is 79200
    // - 86400 = -7200, so the prize of round 0 stays on show.
    const rest = _info && !_isEnd ? secondsToDraw(_info.begintime, round, now) : 0;
    // After the draw, its prize stays until midnight.
    const shown = rest ? round : Math.max(0, round - 1);
    _ui.listRwd.array = ItemTool.splitAsItems(this._subTpls[shown]?.rwd0 ?? '');
    _ui.labNum2.text = StrTools.getLocalText(TIMES, [getNum]);
    _ui.selfDesc.visible = !_isEnd;
    _ui.hboxDesc1.visible = !_isEnd && missing > 0;
    _ui.labdesc1.visible = !_isEnd && !missing;
    _ui.labdesc2.visible = _isEnd;
    _ui.labNum1.text = StrTools.getLocalText(TIMES, [missing]);
    _ui.listGift.array = _isEnd ? [] : this._giftTpl.map((tpl) => ({ tpl }));
    // The old countdown must end first, as this method runs again on every answer and recharge.
    this._toDraw.stopCount();
    if (rest > 0) this._toDraw.startCount(rest * 1000);
    else _ui.txtRewardTime.text = StrTools.getLocalText(DRAWN);
    // Redraws one second into the new day, because secondsToDraw needs more than 0 seconds passed.
    // For round 1 at 79200 seconds that is 86400 + 1 - 79200 = 7201 seconds from now.
    if (_info && !rest && !_isEnd) timer.once(1000 * (_info.begintime + DAY * round + 1 - now), this, this.renderPanel);
  }
}

/*
 * Sells a fund and shows its days, with a gift to claim on each. The server's sync message is the
 * only state: bought or not, round, days reached and days taken are worked out from it whenever
 * they are asked for. Each sync refreshes the red dots and, if the panel is open, draws it anew.
 * Drawing also sets the countdown, and its end draws again, which is how a discount gives way to
 * the usual price.
 */
import {
  canClaim,
  EconomySrv,
  GamePlayTpl,
  IntroPanel,
  ItemTool,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  ReChargeTpl,
  RewardType,
  SendMsgTools,
  StrTools,
  Texts,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { stMonthFundData, stMonthFundSync } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { jijin1UI } from '#views';
import type { FundDay } from './IndulgenceCell';
import { IndulgenceCmd } from './IndulgenceCmd';
import { IndulgenceTpl } from './IndulgenceTpl';

const PRICE = 2474; // 原价：
const DAYS_TAKEN = 2475; // 已领取&0&天
const BUY = 2494; // 立即购买
const TIME_LEFT = 2495; // 剩余时间：
const ROUND_DAYS = 67610001; // 月基金一期的天数
const RULES = 67610011; // 1. 买下基金就得激活礼。从当天起三十天，每天再领一份。 2. 开售头三天有早到…
/**
 * The answer that stays without a message.
 */
const CLAIMED = 5;
const DAY = 86_400_000;
/** Days from this place on are out of sight at first. */
const OUT_OF_SIGHT = 15;
/** Where the list shows them. */
const FURTHER = 16;

/** The supreme fund: bought once, it pays on each of thirty days. */
export class IndulgenceManager extends ManagerBase<jijin1UI> {
  /**
   * Null until the first sync. Until then nothing counts as bought, the round is 1 and no
   * countdown runs.
   */
  private _backMsg: stMonthFundSync | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(jijin1UI);
  }

  /** Who has bought it goes on. */
  override get needsMoney(): boolean {
    return !this.getInfos();
  }

  // --- What makes one fund differ from the other
  /** As the server numbers it. */
  get type(): number {
    // Sync data, config rows and answers are all picked by this number, so another fund only has
    // to override it and its dots.
    return 1;
  }
  protected get dots(): readonly number[] {
    return [RDType.MONTH_FUND, RDType.FUND_ALL];
  }

  protected override initManager(): void {
    this.follow({
      [IndulgenceCmd.SYNC]: (info) => {
        // Stored first, since the dots and the panel read from it. This also runs while the panel
        // is closed, hence the question before drawing.
        this._backMsg = info;
        for (const dot of this.dots) RDBinder.sendTip(this, dot, this.getRed());
        if (this.isOpen) this._render();
      },
    });
    this.followOpen({
      [IndulgenceCmd.GET_REWARD]: ({ errcode, type }) => {
        // Answers for other funds come under the same command and are passed over.
        if (type === this.type && errcode !== CLAIMED) SendMsgTools.msgByOper(IndulgenceCmd.GET_REWARD, errcode);
      },
    });
  }

  // --- How it stands
  /** The one that the player has bought. */
  getInfos(): stMonthFundData | null {
    return this._backMsg?.infos.find(({ type }) => type === this.type) ?? null;
  }
  getRound(): number {
    return this._backMsg?.infosver.find(({ type }) => type === this.type)?.ver ?? 1;
  }
  getConfigArr(): readonly IndulgenceTpl[] {
    return IndulgenceTpl.queryByRound(this.type, this.getRound());
  }
  /** The second at which this round began to be sold. */
  getnTime(): number {
    return this._backMsg?.ntime ?? 0;
  }
  /**
   * Needs a discount in the config, no purchase yet, and time left since the round began. Before
   * the first sync the start is 0, so the time is long over.
   */
  getIsDiscount(): boolean {
    const [first] = this.getConfigArr();
    return !!first?.discount && !this.getInfos() && this._restOf(first.disTime) > 0;
  }
  getRed(): boolean {
    return this._days.some(canClaim);
  }

  protected override initPanel(): void {
    const { btnBuy, btnIntro, labTime } = this._ui;
    btnBuy.on('click', this, () => {
      // Looked up at the tap, so the price that holds at this moment is the one asked for.
      const goods = this._goods;
      if (goods) EconomySrv.gotoPrepay(goods);
    });
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    this._timer.timerListener = (rest, text) => {
      labTime.text = text;
      if (rest <= 0) this._render();
    };
  }

  protected override afterOpen(): void {
    this._render();
    // The first day not taken yet, or -1 when all are, which leads back to the start of the list.
    // Index 14 still shows the start; from 15 on the list moves to 16.
    const next = this._days.findIndex(({ hasGet }) => !hasGet);
    this._ui.listRwd.scrollTo(next < OUT_OF_SIGHT ? 0 : FURTHER);
    this.onceClosed(() => this._timer.stopCount());
  }

  /**
   * Null when the round has no config or the goods aren't in the table.
   */
  private get _goods(): ReChargeTpl | null {
    const [first] = this.getConfigArr();
    return first ? ReChargeTpl.queryByID(this.getIsDiscount() ? first.disStep : first.chargeStep) : null;
  }

  private get _days(): FundDay[] {
    const info = this.getInfos();
    const round = this.getRound();
    // Day i is kept in bit i + 1: a `getdays` of 6 means that the first two are taken. Thirty days
    // reach up to bit 30, which still fits a positive 32-bit number. `canGet` stays true after
    // claiming, so it has to be read together with `hasGet`.
    return this.getConfigArr().map((config, i) => ({
      config,
      round,
      hasbuy: !!info,
      item: ItemTool.splitAsItems(config.reward)[0],
      hasGet: !!info && (info.getdays & (2 << i)) !== 0,
      canGet: !!info && info.days > i,
    }));
  }

  /** Ms that are left of so many days since the round began, or another second. */
  private _restOf(days: number, since = this.getnTime()): number {
    // Server times are in seconds, the result in ms. Of 3 days, with 86400 seconds gone, 172800000
    // are left.
    return days * DAY - 1000 * (MyLogicData.data.srvSysSec - since);
  }

  private _render(): void {
    const { _ui } = this;
    const days = this._days;
    _ui.listRwd.array = days;
    const [first] = this.getConfigArr();
    // Everything below reads the first row, so without a config only the list is set.
    if (!first) return;
    const isBought = !!this.getInfos();
    const isDiscount = this.getIsDiscount();
    const priceOf = (goods: ReChargeTpl | null): string =>
      goods ? PfApi.getMe().rmb2PFMoneyDesc(goods.needMoney) : '';
    const price = priceOf(this._goods);
    _ui.imgTop.skin = `ui/banner/${first.imgBack}`;
    _ui.btnBuy.disabled = isBought;
    RewardType.setBuyBtnColor(_ui.btnBuy, isBought);
    // Without goods there is no price, and the label stays empty instead of showing the word for
    // buying alone.
    _ui.btnBuy.label = isBought
      ? StrTools.getLocalText(Texts.BOUGHT)
      : price && `${price} ${StrTools.getLocalText(BUY)}`;
    _ui.boxNormal.visible = isDiscount;
    _ui.orig.text = `${StrTools.getLocalText(PRICE)}${priceOf(ReChargeTpl.queryByID(first.chargeStep))}`;
    // Measured after the text is set, so that the line strikes out the whole price.
    _ui.imgRedLine.width = _ui.orig.textWidth;
    _ui.desc1.innerHTML = StrTools.formatHTML(first.text1);
    _ui.totalValue.text = `${first.total}`;
    _ui.buyGet.text = `${first.immediately}`;
    _ui.txtHasGet.visible = isBought;
    _ui.txtHasGet.text = StrTools.getLocalText(DAYS_TAKEN, [days.filter(({ hasGet }) => hasGet).length]);
    _ui.labTimeMaster.text = StrTools.getLocalText(TIME_LEFT);
    // Before the purchase it runs to the end of the discount, or else of the round.
    this._countDown(isDiscount ? first.disTime : GamePlayTpl.queryValueByID(ROUND_DAYS));
  }

  private _countDown(days: number): void {
    const info = this.getInfos();
    // One that was bought late pays as long as any other.
    const rest = info ? this._restOf(info.durtime, Number(info.starttime)) : this._restOf(days);
    // Nothing is started at zero or below: the listener draws at zero, and drawing comes back
    // here.
    if (this.getnTime() && rest > 0) this._timer.startCount(rest);
    else this._timer.stopCount();
  }
}

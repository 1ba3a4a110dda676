import type { PointerInput } from '#engine';
import type { Draws } from '#game';
import {
  ActivityType,
  BegunEvents,
  GamePlayTpl,
  HERO_EXPERIENCE,
  IntroPanel,
  LotteryTab,
  neighboursOf,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
} from '#game';
import type { pbXianQiLotteryInfo, pbXianQiLotteryRet } from '#netData';
import { LateTables } from '#src/game/resource/loader/LateTables';
import { single } from '#src/kelto/framework/single';
import { xianshizi11UI } from '#views';
import { CloudPrizeTpl } from './CloudPrizeTpl';
import { XQLotteryConvert } from './XQLotteryConvert';

const LOTTERY = 72;
const PACKS = 73;
const FREE = 496;
const PRICE = 497;
const ROPE = 498;
const CAP = 501; // 仙器探云每日可用鸣玉的次数
const HIDDEN = 502; // 仙器探云结果里不显示的道具
/** What the server answers when jade doesn't pay so many today. */
const CAPPED = 3;
const DRAW_NAME = 909; // 拉绳
const JADE_LEFT = 1231; // 今日鸣玉抽奖剩余&0&次
const SURE = 1238; // 抽奖必得仙器材料，更有机会获得稀世仙器
const RULES = 1128; // 1. 每日可以免费拉一次，之后用探云索；绳子不够时用鸣玉，每日至多50次。 2.…
const POINT_SHOP = 1;
const SHELF = 12;
/** How a draw is paid, as the server numbers it. */
const Payment = { FREE: 0, JADE: 1, JADE_TEN: 2, ROPE: 3, ROPE_TEN: 4 } as const;

const neighbours = neighboursOf<{
  readonly shopManager?: { openByType(type: number, shelf: number): void };
}>();

/** A rope into the clouds: whatever hangs on it belongs to who pulls. */
export class LimitXQLottery extends LotteryTab<xianshizi11UI> {
  protected readonly reveal = { effect: '1064', motion: 'open', rest: 'idle' };
  private _state: pbXianQiLotteryInfo | null = null;

  constructor() {
    super(ActivityType.LIMIT, LOTTERY, SysRef.limitManager, xianshizi11UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '2.93': this._told, '2.95': this._drawn });
    const hasPulled = (): boolean => this.drawn > 0;
    const holdsRopes = (): boolean => LateTables.getMe().areHere && this.holds(1);
    single(BegunEvents).add(this.MAIN_TYPE, this.SUB_TYPE, () => hasPulled() || holdsRopes());
    single(BegunEvents).add(ActivityType.BS_QIANKUN_RANK, 1, hasPulled);
  }

  private _told(state: pbXianQiLotteryInfo): void {
    this._state = state;
    this.stateChanged();
  }

  protected get purse() {
    const [free, jade, item] = [FREE, PRICE, ROPE].map(GamePlayTpl.queryValueByID);
    return { item, jade, free: this._state ? free - this._state.freetime : 0 };
  }
  protected get drawn(): number {
    return this._state?.totaltime ?? 0;
  }
  /** Draws that jade still pays today. */
  private get _jadeLeft(): number {
    return Math.max(0, GamePlayTpl.queryValueByID(CAP) - (this._state?.ybtime ?? 0));
  }
  protected get parts() {
    const { _ui } = this;
    return {
      costs: [_ui.boxCost1, _ui.boxCost10] as const,
      free: [_ui.textFree, _ui.freedot],
      ten: _ui.tipTen,
      stage: _ui.treasureBox,
      next: { box: _ui.imgItem, icon: _ui.iconTarget, progress: _ui.labPro, reached: _ui.imgTip },
    };
  }

  get odds() {
    return { chances: CloudPrizeTpl.chances };
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnOne) this.sendMsgXQLottery(0);
    else if (target === _ui.btnTen) this.sendMsgXQLottery(1);
    else if (target === _ui.btnTips) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnGift) this._openPacks();
    else if (target === _ui.btnCardTrain) reach(neighbours.shopManager)?.openByType(POINT_SHOP, SHELF);
    else if (target === _ui.btnConvert) XQLotteryConvert.getMe().openMe();
  }

  private _openPacks(): void {
    this.Master.jumpToBottomView(this.MAIN_TYPE, PACKS);
  }

  // --- Drawing
  /** Once (0) or ten times (1). */
  sendMsgXQLottery(nType: number): void {
    const draws = nType ? 10 : 1;
    const optype = this._paymentFor(draws);
    if (optype === null) {
      SendMsgTools.msgByOper('2.95', CAPPED);
      this._openPacks();
    } else if (this.isBusy()) return;
    else if (optype === Payment.JADE || optype === Payment.JADE_TEN) {
      const question = { cnt: draws, price: this.purse.jade * draws, fun: () => this._draw(optype) };
      SysRef.summonManager.tipCost(question, StrTools.getLocalText(DRAW_NAME));
    } else this._draw(optype);
  }

  /** Null when jade doesn't pay so many today. */
  private _paymentFor(draws: Draws): number | null {
    const isOne = draws === 1;
    if (isOne && this.purse.free > 0) return Payment.FREE;
    if (this.holds(draws)) return isOne ? Payment.ROPE : Payment.ROPE_TEN;
    if (this._jadeLeft < draws) return null;
    return isOne ? Payment.JADE : Payment.JADE_TEN;
  }

  private _draw(optype: number): void {
    if (!this.isBusy()) this.sendRpcNotice('2.94', { optype });
  }

  private _drawn({ items, optype, thecode }: pbXianQiLotteryRet): void {
    SendMsgTools.msgByOper('2.95', thecode);
    if (thecode) return;
    const isTen = optype === Payment.JADE_TEN || optype === Payment.ROPE_TEN;
    const hidden = [HERO_EXPERIENCE, GamePlayTpl.queryValueByID(HIDDEN)];
    const shown = items.filter(({ itemid }) => !hidden.includes(itemid));
    this.win(shown, isTen ? 10 : 1, () => this.sendMsgXQLottery(Number(isTen)));
  }

  // --- What it shows
  protected override renderPanel(): void {
    super.renderPanel();
    this._ui.labYbTime.text = StrTools.getLocalText(JADE_LEFT, [this._jadeLeft]);
    this._ui.labRwdTips.text = StrTools.getLocalText(SURE);
  }

  /** A tap tells that nothing pays any more today, and leads to packs. */
  protected override refreshCost(): void {
    super.refreshCost();
    this._ui.btnOne.gray = this._paymentFor(1) === null;
    this._ui.btnTen.gray = this._paymentFor(10) === null;
  }

  protected getRed(): boolean {
    return this.purse.free > 0 || this.round.waits;
  }
}

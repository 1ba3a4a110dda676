/*
 * Lets the player smash eggs once or ten times and shows what came out. A tap goes through
 * reqSmash, which looks for a free smash or enough hammers and hands the request to play;
 * handleRet shows the prizes once "13.57" is answered. The counts come apart from that, in
 * "13.58", and _told stores them in _free and _times. From these two, purse, drawn and getRed work
 * out what is still free, how many were smashed and whether a red dot is due.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager, Draws, OperResult } from '#game';
import {
  ActivityType,
  CardTableGift,
  GamePlayTpl,
  IntroPanel,
  ItemGetPanel,
  ItemTool,
  LotteryTab,
  OddsPanel,
  packsOf,
  QueryTools,
  RDBinder,
  SendMsgTools,
  StrTools,
  Texts,
  TplTable,
} from '#game';
import type { GoldenEggsTreasureData, MainIconStatus } from '#netData';
import { jindanUI } from '#views';
import { eggChances } from './eggChances';
import { GoldEggTpl } from './GoldEggTpl';
import { GoldEggType } from './GoldEggType';

/**
 * Ids of settings, not amounts: purse looks up the hammer item, the two prices and the free
 * smashes through them.
 */
const HAMMER = 368;
const ONE = 369;
const TEN = 370;
const FREE = 372;
const GOAL_DOT = 340;
const SMASHED = 1;
const RULES = 67006000; // 1. 每天第一锤免费，之后每砸一下用一把金蛋锤。 2. 砸满次数，另有一份大礼；…
const GOAL_TIP = 554; // 砸够次数，点一下礼物就能领取
const PACKS = 555; // 砸蛋礼包
const BUSY = 557; // 正在砸蛋，请稍候
const TEN_AGAIN = 559; // 再砸十次
const ONE_AGAIN = 560; // 再砸一次

/** A golden egg, and whoever has a hammer. */
export class GoldEgg extends LotteryTab<jindanUI> {
  protected readonly reveal = { effect: '1037', motion: 'texiao', rest: 'loop' };
  /** Free smashes used today, and all smashes. */
  private _free = 0;
  /**
   * Follows the total in "13.58" and goes back to 0 only in _begun.
   */
  private _times = 0;
  /** When the event began, in server seconds. */
  private _begin = 0;

  constructor(master: ActFrameManager) {
    super(ActivityType.GOLDEGG, GoldEggType.GOLD_EGG, master, jindanUI);
  }

  protected override initManager(): void {
    super.initManager();
    SendMsgTools.addOperMsgHandler('13.57', (_, code, result) => this.handleRet(code, result));
    this.follow({
      '13.58': this._told,
      '28.4': ({ infos }) => this._begun(infos),
      goldeggtimechange: this.stateChanged,
    });
    this.followOpen({ rechargechanged: () => this.renderGift(true) });
  }

  /** It begins anew without a smash, which "13.58" can't say. */
  private _begun(infos: readonly MainIconStatus[]): void {
    const { begintime = 0 } = infos.find(({ mainid }) => mainid === this.MAIN_TYPE) ?? {};
    // While _begin is still 0, the first start is merely noted. Later a start that moves, say from
    // 1000 to 2000, means a new event and clears the count.
    if (this._begin && begintime !== this._begin) this._times = 0;
    this._begin = begintime;
  }

  private _told({ times, totaldraw }: GoldenEggsTreasureData): void {
    this._free = times;
    // A total of 0 leaves the old count standing; clearing it is left to _begun.
    if (totaldraw) this._times = totaldraw;
    this.stateChanged();
  }

  protected get purse() {
    // The names on the left must keep the order of the ids on the right.
    const [item, free, one, ten] = [HAMMER, FREE, ONE, TEN].map(GamePlayTpl.queryValueByID);
    // _free counts what was used, so a setting of 1 with 1 used leaves 0.
    return { item, jade: 0, prices: [one, ten] as const, free: free - this._free };
  }
  protected get drawn(): number {
    return this._times;
  }
  protected get parts() {
    const { _ui } = this;
    return {
      costs: [_ui.boxOne, _ui.boxTen] as const,
      free: [_ui.labFree, _ui.imgTipOne],
      ten: _ui.imgTipTen,
      stage: _ui.boxEff,
      next: { box: _ui.imgItem, icon: _ui.imgIcon, progress: _ui.labPro, reached: _ui.imgTipPhase },
    };
  }
  get odds() {
    // The first row of the activity names the type of its eggs; rows of other types add nothing.
    const eggs = this._subTpls[0]?.param3;
    const rows = TplTable.getTbl(GoldEggTpl).getFlattenList();
    return { chances: rows.flatMap(({ item, rate, type }) => (type === eggs ? eggChances(item, rate) : [])) };
  }
  protected override get goalWords() {
    return [StrTools.getLocalText(Texts.ROUNDS_DRAWN, [this.round.number]), StrTools.getLocalText(GOAL_TIP)] as const;
  }

  // --- The panel
  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnOne) this.reqSmash(0);
    else if (target === _ui.btnTen) this.reqSmash(1);
    else if (target === _ui.btnAdd) this.renderGift();
    else if (target === _ui.btnVault) OddsPanel.getMe().show(this.odds);
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
  }

  // --- Smashing
  /** Once (0) or ten times (1). */
  reqSmash(kind: number): void {
    // A free smash covers a single one: ten at once need hammers even while a free one is left.
    const isFree = !kind && this.purse.free > 0;
    if (this.plays) SendMsgTools.messageLocalText(BUSY);
    else if (!isFree && !this.holds(kind ? 10 : 1)) {
      SendMsgTools.messageLocalText(Texts.NOT_ENOUGH_ITEMS);
      this.renderGift();
    } else this.play(() => this._smash(kind));
  }

  private _smash(type: number): void {
    // Kept until the answer comes: handleRet takes the amount from here to word the button and to
    // price another round.
    this._last = type ? 10 : 1;
    this.sendRpcNotice('13.57', { type });
  }
  private _last: Draws = 1;

  handleRet(code: number, { items }: OperResult): void {
    if (code !== SMASHED) return;
    const { _last: amount } = this;
    // Another round goes straight to _smash, without the checks of reqSmash and without play.
    const again = (): void => this._smash(amount === 10 ? 1 : 0);
    const words = StrTools.getLocalText(amount === 10 ? TEN_AGAIN : ONE_AGAIN);
    const { item, prices } = this.purse;
    const price = { id: item, amount: prices[amount === 10 ? 1 : 0] };
    if (this.isOpen) ItemGetPanel.getMe().showPanel(items, { callBack: again, btnDesc: words, price });
    else ItemGetPanel.showPanel(items);
  }

  // --- What it shows
  protected override renderPanel(): void {
    super.renderPanel();
    const { _ui } = this;
    const { free, item } = this.purse;
    _ui.listRwd.array = ItemTool.splitAsItems(this._subTpls[0]?.desc ?? '');
    _ui.labItem.text = StrTools.getCurrencyStr(QueryTools.getItemCountByID(item));
    // free falls below 0 if more were used than the setting grants; the label shows 0 then.
    _ui.labFreeNum.text = `${Math.max(0, free)}`;
  }

  /** Packs of hammers. */
  renderGift(refresh = false): void {
    const packs = packsOf(this._subTpls);
    // Without packs nothing opens, so reqSmash leaves just its message.
    if (packs.length) CardTableGift.getMe().showPanel(packs, refresh, StrTools.getLocalText(PACKS));
  }

  // --- Red dots
  getRed(): boolean {
    // Before the detail has come, the server's word counts for the gifts.
    if (!this._info || !this._subTpls.length)
      return this.purse.free > 0 || this.Master.getSubTip(this.MAIN_TYPE, this.SUB_TYPE);
    const { waits } = this.round;
    // Asking for the red state also passes the goal's dot on, so this is more than a plain read.
    RDBinder.sendTip(this, GOAL_DOT, waits);
    return waits || this.purse.free > 0;
  }
}

/*
 * Keeps the last state that "3.139" brought and turns it into what the LotteryTab base shows:
 * costs, free draws, the count, prizes and the red dot. A click ends in reqGet, which asks about
 * jade when neither items nor a free draw cover the price, then sends "3.140". The answer "3.141"
 * starts the reveal through win, whose callback can ask for the same draw again. Nothing is
 * counted locally: the numbers change when the next "3.139" replaces _state.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager, Draws } from '#game';
import {
  ActivitySubTpl,
  CostMessageBox,
  chancesIn,
  GamePlayTpl,
  getRecStr,
  ItemTool,
  LotteRecTip,
  LotteryTab,
  SendMsgTools,
  StrTools,
  SysRef,
  UITools,
} from '#game';
import type { pbYBLotteryInfo, pbYBLotteryRet } from '#netData';
import { yuanbaochoujiangUI } from '#views';
import { LotteIntroPanel } from './LotteIntroPanel';
import { YBLotteryOper } from './YBLotteryOper';

const PRIZES = 1;
const LOTTERY = 2;
const FREE = 388;
const PRICE = 389;
const TICKET = 390;
/** Under which the player may silence the question about jade. */
const QUESTION = 52;
const DRAW_NAME = 526; // 摇匣
/** Ms between two looks at who has won. */
const LOOK = 30_000;

/** A jade box: it is shaken, and what rattles belongs to the player. */
export class YBLotteryAct extends LotteryTab<yuanbaochoujiangUI> {
  protected readonly reveal = { effect: '1064', motion: 'open', rest: 'idle' };
  private _state: pbYBLotteryInfo | null = null;

  constructor(type: number, master: ActFrameManager) {
    super(type, LOTTERY, master, yuanbaochoujiangUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '3.139': this._told, '3.141': this._drawn });
  }

  private _told(state: pbYBLotteryInfo): void {
    // Replaced whole, and before stateChanged, because the getters below read from it.
    this._state = state;
    this.stateChanged();
    // Others win while their list is open.
    if (this.isOpen) LotteRecTip.getMe().refreshPanel(this._records);
  }

  private get _records() {
    // Both lists are empty until the first state arrives, so the records can be opened before
    // that.
    const { selflogs: self = [], svrlogs: srv = [] } = this._state ?? {};
    return { self, srv };
  }

  protected get purse() {
    // The names on the left follow the order of the ids on the right; change both together.
    const [free, jade, item] = [FREE, PRICE, TICKET].map(GamePlayTpl.queryValueByID);
    // dayfreenum counts free draws already used: a setting of 1 with 1 used leaves 0. Without a
    // state it is 0 as well, so no free draw is promised too early.
    return { item, jade, free: this._state ? free - this._state.dayfreenum : 0 };
  }
  protected get drawn(): number {
    return this._state?.oanum ?? 0;
  }
  protected get parts() {
    const { _ui } = this;
    return {
      costs: [_ui.boxCost1, _ui.boxCost10] as const,
      free: [_ui.labFree, _ui.imgTipFree],
      ten: _ui.imgTipTen,
      stage: _ui.boxEff,
      next: { box: _ui.imgItem, icon: _ui.iconTarget, progress: _ui.labPro, reached: _ui.imgTipGoal },
    };
  }

  private get _prizes(): ActivitySubTpl | undefined {
    return ActivitySubTpl.queryByMainID(this.Master.getSubID(this.MAIN_TYPE, PRIZES))[0];
  }
  get odds() {
    return { chances: chancesIn(this._prizes?.desc ?? '') };
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.listRwd, this._ui.imgMore, null, true);
    // The records are read at the click, not when the panel is built; while it stays open, _told
    // refreshes them.
    this._ui.btnRecord.on('click', this, () => LotteRecTip.getMe().open(this._records));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._look();
    this.every(LOOK, this._look);
  }

  /** Others win, too. */
  private _look(): void {
    // A look during the reveal is dropped, not put off; the next one comes with the timer.
    if (!this.plays) this.reqGet(YBLotteryOper.QUERY);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    // The second argument is a flag, not a number of draws: 0 stands for one, 1 for ten.
    if (target === _ui.btn1) this.reqGet(YBLotteryOper.DRAW, 0);
    else if (target === _ui.btn10) this.reqGet(YBLotteryOper.DRAW, 1);
    else if (target === _ui.btnIntro) LotteIntroPanel.getMe().showMe(this.odds);
  }

  // --- Drawing
  /** Asks how it stands (1), or draws (0): once, or with `timeType` 1 ten times. */
  reqGet(type: number = YBLotteryOper.DRAW, timeType = 0): void {
    const draws = timeType ? 10 : 1;
    // A query costs nothing and goes out at once. A draw skips the question if it is paid for, or
    // if the player has silenced it.
    if (type !== YBLotteryOper.DRAW) this.sendRpcNotice('3.140', { querytype: type, queryparm1: timeType });
    else if (this._isPaid(draws) || CostMessageBox.getMe().getSelect(QUESTION)) this._draw(timeType);
    else {
      // The price covers all draws of the tap: 200 jade each makes 2000 for ten.
      const question = { type: QUESTION, isTips: true, cnt: draws, price: this.purse.jade * draws };
      // Leads to _draw and not back to reqGet, or agreeing would raise the same question again.
      const fun = (): void => this._draw(timeType);
      SysRef.summonManager.tipCost({ ...question, fun }, StrTools.getLocalText(DRAW_NAME));
    }
  }

  /** It takes no jade. */
  private _isPaid(draws: Draws): boolean {
    // Free draws cover a single draw, never a part of ten.
    return this.holds(draws) || (draws === 1 && this.purse.free > 0);
  }

  private _draw(timeType: number): void {
    // Checked at the moment of sending, since the question may have stood open for a while.
    if (!this.isBusy()) this.sendRpcNotice('3.140', { querytype: YBLotteryOper.DRAW, queryparm1: timeType });
  }

  private _drawn({ gotitems, queryparm1, querytype, thecode }: pbYBLotteryRet): void {
    SendMsgTools.msgByOper('3.141', thecode);
    // A refusal ends with its message. The repeat goes through reqGet, so its cost is weighed
    // anew.
    if (querytype === YBLotteryOper.DRAW && !thecode)
      this.win(gotitems, queryparm1 ? 10 : 1, () => this.reqGet(querytype, queryparm1));
  }

  // --- What it shows
  protected override renderPanel(): void {
    super.renderPanel();
    // Reversed, so the last entry of the log stands first; map has made a new array, which leaves
    // the state in its own order.
    this._ui.listRec.array = (this._state?.svrlogs ?? []).map((win) => getRecStr(win)).reverse();
    this._ui.listRwd.array = ItemTool.splitAsItems(this._prizes?.rwd0 ?? '');
  }

  // --- Red dots
  protected getRed(): boolean {
    return this.purse.free > 0 || this.round.waits;
  }
}

/*
 * Lets the player choose a stake on a slider from 0 to 10 and hands it on. `showPanel` stores the
 * quiz and an optional callback before it opens the panel, and `afterOpen` fills in the texts from
 * them. Dragging and the buttons both end in `_slid`, which alone turns the position into
 * `_amount`; `_place` then uses that amount and doesn't look at the slider. With a callback the
 * panel closes itself, without one it sends "16.56" and stays open.
 */
import type { PointerInput } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { chapionship2UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { CoinType } from '../economy/CoinType';
import { Setting } from './championshipRules';

/** Whom a bet is on, and how much it may be. */
interface Quiz {
  /** 0 is left. */
  readonly side: number;
  /** What the player has, and the most of a bet. */
  readonly count: number;
  readonly max: number;
  readonly name: string;
  readonly coinType: number;
}

type Placed = (amount: number, side: number) => void;

const BACKED = 1423; // 竞猜：&0&
const NONE = 1336; // 投入的论剑点不足
const MOST = 1424; // 最多只能投这么多
const STEPS = 10;
const WHOLE = 10_000;

/** What is won is rounded down: less than this would bring nothing. */
export function leastStake(odds: number): number {
  // With odds of 1.8 a stake of 1 returns 1 and gains nothing, while 2 returns 3, so the least is
  // 2. Odds of 1 or less can't bring a gain at any stake; the check on `odds` keeps the loop from
  // running forever then, and the result is 1.
  let stake = 1;
  while (odds > 1 && Math.floor(stake * odds) <= stake) stake++;
  return stake;
}

/** How much to bet, in tenths of what is possible. Whoever opens it says what happens then, or the server's championship takes it. */
export class QuizPanel extends ManagerBase<chapionship2UI> {
  private _quiz: Quiz = { side: 0, count: 0, max: 0, name: '', coinType: 0 };
  private _placed: Placed | null = null;
  private _amount = 0;
  /**
   * What one coin returns, such as 1.8 for a parameter of 18000. `initPanel` sets it, before
   * `afterOpen` shows it.
   */
  private _rate = 0;

  constructor() {
    super(chapionship2UI);
  }

  showPanel(quiz: Quiz, placed: Placed | null = null): void {
    this._quiz = quiz;
    this._placed = placed;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { sliPully } = this._ui;
    Object.assign(sliPully, { min: 0, max: STEPS, step: 1, showLabel: false });
    sliPully.on('change', this, this._slid);
    this._rate = GamePlayTpl.queryValueByID(Setting.ODDS) / WHOLE;
  }

  protected override afterOpen(): void {
    const { _quiz, _ui } = this;
    const { coinType, count, name } = _quiz;
    for (const icon of [_ui.imgIcon1, _ui.imgIcon2, _ui.imgIcon3]) icon.skin = CoinType.getCoinIcon(coinType);
    _ui.htmlName.innerHTML = StrTools.getLocalText(BACKED, [StrTools.foreignText(StrTools.asWritten(name))]);
    _ui.labWealthNum.text = StrTools.getCurrencyStr(count);
    _ui.text.text = `猜中得${this._rate}倍${CoinType.getCoinName(coinType)}`;
    // Starts at one tenth, which also replaces the amount left from an earlier opening.
    this._slide(1);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnAdd, btnCancel, btnConfim, btnDecrease, sliPully } = this._ui;
    if (target === btnAdd) {
      // The message is for the quiz's own maximum. Who can't afford that much stays at the last
      // step without a word, as `_slide` keeps the value within 0 and 10.
      if (this._amount >= this._quiz.max) SendMsgTools.messageLocalText(MOST);
      else this._slide(sliPully.value + 1);
    }
    if (target === btnDecrease) this._slide(sliPully.value - 1);
    if (target === btnConfim) this._place();
    if (target === btnCancel) this.closeMe();
  }

  private get _cap(): number {
    return Math.min(this._quiz.count, this._quiz.max);
  }

  private _slide(value: number): void {
    this._ui.sliPully.value = Math.min(STEPS, Math.max(0, value));
    // Called directly, so amount and texts are right whether or not setting the value fires
    // "change".
    this._slid();
  }

  private _slid(): void {
    const { value } = this._ui.sliPully;
    // With 100 to spend, position 5 gives 50. With 7, position 1 gives 0 after rounding, and the
    // next step lifts it to the least stake.
    const amount = Math.floor((value * this._cap) / STEPS);
    const least = leastStake(this._rate);
    // Position 0, or less money than the least stake, gives 0, which `_place` refuses. Otherwise
    // the result lies between the least stake and the cap.
    this._amount = value && this._cap >= least ? Math.max(least, amount) : 0;
    this._ui.labCnt.text = `${this._amount}/${this._quiz.max}`;
    this._ui.labGetNum.text = `${Math.floor(this._amount * this._rate)}`;
  }

  private _place(): void {
    const { _amount: amount, _placed: placed } = this;
    const { side } = this._quiz;
    if (!amount) SendMsgTools.messageLocalText(NONE);
    // The championship's next message closes it.
    else if (!placed) this.sendRpcNotice('16.56', { betnum: amount, betside: side });
    else {
      this._placed = null;
      placed(amount, side);
      this.closeMe();
    }
  }
}

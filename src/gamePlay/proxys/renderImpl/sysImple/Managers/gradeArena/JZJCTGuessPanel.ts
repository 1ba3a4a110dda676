/*
 * Shows the match open for bets with its stakes and a countdown, and lets the player pick a side.
 * Each '32.14' reply is kept in _bet and drawn, which restarts the timer; at zero the timer asks
 * again, so the panel moves on to the next state by itself. A click on a side opens JZJCTBetTip,
 * where the amount is chosen.
 */
import type { PointerInput } from '#engine';
import type { Duelist } from '#game';
import {
  GamePlayTpl,
  ManagerBase,
  ModelBox,
  MyLogicData,
  modelOf,
  QueryTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { CenterArenaPeakMain } from '#netData';
import { juezhanchongtian71UI } from '#views';
import type { BetInfo } from './customizers';
import { BET_COIN, hasNextRound, MOST_BET, PEAK_STATUS, PeakQuery } from './gradeRules';
import { JZJCTBetTip } from './JZJCTBetTip';
import { pairingView } from './pairingView';
import { roundName, stageName } from './peakView';
import { restUntil } from './seasonClock';

/**
 * Stands for both a betSide without a bet and a winSide without a winner.
 */
const NONE = -1;

/** The match of a round on which players bet. */
export class JZJCTGuessPanel extends ManagerBase<juezhanchongtian71UI> {
  private _bet: BetInfo | null = null;
  private _sides: readonly Duelist[] = [];
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hourhour]:[mm]:[ss]');

  constructor() {
    super(juezhanchongtian71UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '32.14': (bet) => {
        // Who was still choosing an amount would put it on the next match.
        if (!bet.isvalid || bet.endtime !== this._bet?.endtime) JZJCTBetTip.getMe().closeMe();
        this._bet = bet;
        this._render();
      },
      '32.19': this._ask,
    });
  }

  /**
   * The argument isn't used: what is shown comes from the query that afterOpen sends.
   */
  OpenPanel(_peak: CenterArenaPeakMain): void {
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._timer.timerListener = (rest, text) => {
      // A tick that arrives after closing must neither write to the labels nor send another query.
      if (!this.isOpen) return;
      this._ui.labRest.text = this._restOf(text);
      if (rest <= 0) this._ask();
    };
  }

  protected override afterOpen(): void {
    this._ask();
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnLeft, btnRight } = this._ui;
    if (target !== btnLeft && target !== btnRight) return;
    const side = target === btnLeft ? 0 : 1;
    const { have } = QueryTools.getQuantityOfItems(GamePlayTpl.queryValueByID(BET_COIN));
    const name = this._sides[side]?.name ?? '';
    // The amount is capped by the limit and by what the player owns: with a limit of 500 and 300
    // coins, max is 300.
    JZJCTBetTip.getMe().showPanel({ side, max: Math.min(MOST_BET, have), count: have, name, index: 0 });
  }

  private _ask(): void {
    SysRef.jzjctManager._sendMsg(PeakQuery.QUERY_BETINFO);
  }

  private _render(): void {
    const { _bet: bet, _ui } = this;
    // A reply without a match draws nothing and doesn't restart the timer.
    if (!bet?.info) return;
    const { betSide, endtime, info, isvalid, leftPoint, rightPoint } = bet;
    const { bouts, left, right } = pairingView(info);
    this._sides = [left, right];
    _ui.labMine.text = left.name;
    _ui.noteMine.text = left.note ?? '';
    _ui.labTheirs.text = right.name;
    _ui.noteTheirs.text = right.note ?? '';
    _ui.modelMine.getComponent(ModelBox).show(modelOf(left));
    _ui.modelTheirs.getComponent(ModelBox).show(modelOf(right));
    _ui.listBout.array = [...bouts];
    _ui.labStage.text = `${stageName(info.period)} · ${roundName(info.roundid)}`;
    _ui.labLeft.text = StrTools.getCurrencyStr(leftPoint);
    _ui.labRight.text = StrTools.getCurrencyStr(rightPoint);
    // The left side's share of all stakes: 300 against 100 gives 0.75. Before the first stake the
    // divisor is 1 instead of 0, so the bar gets 0 and not NaN.
    _ui.prgBet.value = leftPoint / Math.max(1, leftPoint + rightPoint);
    // Nobody gains from a defeat of their own.
    const isOwn = [info.left, info.right].some((who) => `${who?.playeronlyID}` === `${MyLogicData.roleOnlyId}`);
    for (const [side, button] of [_ui.btnLeft, _ui.btnRight].entries()) {
      // One bet on either side locks both buttons; the label below tells which side it was.
      button.disabled = !isvalid || isOwn || betSide !== NONE;
      button.label = isOwn ? '本人对阵' : betSide === side ? '已押他' : '押他胜';
    }
    const rest = restUntil(endtime);
    this._timer.startLeft(rest);
    // Comes after the start of the count, because the timer's listener writes to the same label.
    if (!rest) _ui.labRest.text = '本届巅峰赛已落幕';
  }

  private _restOf(text: string): string {
    // The order matters: betting still open comes first, then a match without a winner, and only
    // then a decided one. The last round of the final names the champion; after other rounds the
    // text counts down to the next bets.
    if (this._bet?.isvalid) return `${text}后截止`;
    const { info } = this._bet ?? {};
    if (!info || info.winSide === NONE) return `比赛中，${text}后揭晓`;
    const isLast = info.period === PEAK_STATUS.FIGHT_FINAL && !hasNextRound(info.period, info.roundid);
    return isLast ? `${this._sides[info.winSide]?.name ?? ''}夺冠` : `${text}后开放下一轮竞猜`;
  }
}

import type { PointerInput } from '#engine';
import { Tween } from '#engine';
import type { Int64 } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import type { guanjunsai1UI, kuafuguanjunsai1UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { CoinType } from '../economy/CoinType';
import type { RaceSide } from './ChapionRaceBox';
import { Setting } from './championshipRules';
import { QuizPanel } from './QuizPanel';

const CLOSED = 1337; // 现在不是竞猜时间
const NONE = 1336; // 投入的论剑点不足
/** The least width that a side has of the bar. */
const LEAST = 45;
/** Ms for which the bar moves. */
const MOVING = 1000;

/** The match of a tournament on which players bet: its sides, how popular they are, and the fight. */
export abstract class BettingPanel<V extends guanjunsai1UI | kuafuguanjunsai1UI> extends ManagerBase<V> {
  protected _coinNum = 0;
  protected _maxQuiz = 0;
  /** Until it has been open once, its bar doesn't move. */
  protected _first = true;

  /** What the player may bet. */
  set coinNum(count: number) {
    this._coinNum = count;
    if (this.uiLoader?.view) this._ui.labCoin.text = StrTools.getCurrencyStr(count);
  }

  protected abstract get leftInfo(): RaceSide | null;
  protected abstract get rightInfo(): RaceSide | null;
  /** Whether bets are taken now. */
  protected abstract get takesBets(): boolean;
  /** The ids of the two who meet. */
  protected abstract get opponents(): readonly (Int64 | undefined)[];
  /** Nobody gains from a defeat of their own. */
  protected get isOwnMatch(): boolean {
    return this.opponents.some((id) => `${id}` === `${MyLogicData.roleOnlyId}`);
  }

  /** Shows the fight (0) or its statistics (1), once there was one. */
  protected abstract fightReq(type: number): void;
  protected abstract reqRecord(): void;

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._maxQuiz = GamePlayTpl.queryValueByID(Setting.MOST_BET);
    const { imgIcon, imgIcon1 } = this._ui;
    for (const icon of [imgIcon, imgIcon1]) icon.skin = CoinType.getCoinIcon(WealthType.JJ_POINTS);
    this.coinNum = this._coinNum;
  }

  /** Who was still choosing an amount would put it on the next match. */
  protected override afterClose(): void {
    QuizPanel.getMe().closeMe();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnData, btnLook, btnQuizLeft, btnQuizRight, btnRecord } = this._ui;
    if (target === btnQuizLeft) this.reqBet(0);
    if (target === btnQuizRight) this.reqBet(1);
    if (target === btnLook) this.fightReq(0);
    if (target === btnData) this.fightReq(1);
    if (target === btnRecord) this.reqRecord();
  }

  /** `words` name the bet on the backed side. */
  protected renderBets(backed: number | null, words: string): void {
    const { btnQuizLeft, btnQuizRight } = this._ui;
    for (const [side, button] of [btnQuizLeft, btnQuizRight].entries()) {
      button.disabled = this.isOwnMatch || backed !== null;
      button.gray = !this.takesBets;
      button.label = this.isOwnMatch ? '本人对阵' : backed === side ? words : '押他胜';
    }
  }

  reqBet(side: number): void {
    if (!this.takesBets) SendMsgTools.messageLocalText(CLOSED);
    else if (!this._coinNum) SendMsgTools.messageLocalText(NONE);
    else {
      const { name = '' } = (side ? this.rightInfo : this.leftInfo) ?? {};
      const quiz = { side, count: this._coinNum, max: this._maxQuiz, coinType: WealthType.JJ_POINTS };
      QuizPanel.getMe().showPanel({ ...quiz, name: SysRef.othersManager.getPlatformName(name) }, this.placed);
    }
  }

  /** What happens with a bet; null leaves it to the dialog. */
  protected readonly placed: ((amount: number, side: number) => void) | null = null;

  refreshPop(left: number, right: number): void {
    if (!this.uiLoader?.view) return;
    const { imgBg, imgLeft, imgRight, labLeft, labRight } = this._ui;
    const full = imgBg.width;
    const total = left + right;
    const width = leftPart(left, right, full);
    for (const [part, goal] of [
      [imgLeft, width],
      [imgRight, full - width],
    ] as const) {
      Tween.clearAll(part);
      if (this.moves(total)) Tween.to(part, { width: goal }, MOVING);
      else part.width = goal;
    }
    labLeft.text = `${left}`;
    labRight.text = `${right}`;
  }

  protected moves(_total: number): boolean {
    return !this._first;
  }
}

/** How much of the bar belongs to the left side. Even a side without any bets can be seen. */
function leftPart(left: number, right: number, full: number): number {
  if (left === right) return full / 2;
  if (!left) return LEAST;
  if (!right) return full - LEAST;
  return (left / (left + right)) * full;
}

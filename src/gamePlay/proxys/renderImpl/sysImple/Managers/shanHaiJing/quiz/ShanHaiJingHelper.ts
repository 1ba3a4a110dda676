/*
 * Shows a question from a chat link and sends back the option that was chosen for it. answerLink()
 * checks the link and opens the panel, renderInfo() starts without a choice, and a tap on btnGo
 * sends the reply and closes.
 */
import type { PointerInput } from '#engine';
import { MyLogicData, SendMsgTools, StrTools, TipsBase } from '#game';
import { shanhaijing11UI } from '#views';
import { ShanHaiJingCmd } from '../ShanHaiJingCmd';
import { ShanHaiJingQuizTpl } from '../tpl/ShanHaiJingQuizTpl';
import { optionsOf } from './optionsOf';

/** Who asks for help, in which event, and with which question. */
interface Call {
  readonly playerid: number;
  readonly event: number;
  readonly question: number;
}

const texts = {
  own: 66718006, // 这是你自己的题，等别人来答吧
  choose: 66718011, // 请先选择一个答案
};

/** The question of somebody else, who has asked in the chat. */
export class ShanHaiJingHelper extends TipsBase<shanhaijing11UI, Call> {
  private _chosen = -1;

  constructor() {
    super(shanhaijing11UI);
  }

  protected override initManager(): void {}

  /** "player_event_question" */
  answerLink(value: string): void {
    // "7_30_12" becomes player 7, event 30, question 12; a question that isn't in the table is
    // ignored without a message.
    const [playerid, event, question] = value.split('_').map(Number);
    if (!ShanHaiJingQuizTpl.queryByQuizID(question)) return;
    if (playerid === Number(MyLogicData.roleOnlyId)) SendMsgTools.message(StrTools.toStr(texts.own));
    else this.open({ playerid, event, question });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { listQuestion } = this._ui;
    listQuestion.on('select', this, (index: number) => {
      if (index < 0) return;
      // Clearing the selection lets the same option be picked again; the index of -1 this may
      // bring is dropped above.
      listQuestion.selectedIndex = -1;
      this._chosen = index;
      this._drawOptions();
    });
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target.name !== 'btnGo') return;
    if (this._chosen < 0) {
      SendMsgTools.message(StrTools.toStr(texts.choose));
      return;
    }
    // The list counts from 0 and answers from 1, so the second option goes out as 2.
    this.sendRpcNotice(ShanHaiJingCmd.AssistReply, { ...this._info, answer: this._chosen + 1 });
    this.closeMe();
  }

  protected override renderInfo(): void {
    // The panel serves one call after another, and an old choice must not go out for a new
    // question.
    this._chosen = -1;
    this._ui.question.text = ShanHaiJingQuizTpl.queryByQuizID(this._info.question)?.quizDesc ?? '';
    this._drawOptions();
  }

  private _drawOptions(): void {
    const row = ShanHaiJingQuizTpl.queryByQuizID(this._info.question);
    const options = row ? optionsOf(row) : [];
    this._ui.listQuestion.array = options.map((option, i) => ({ ...option, chooseIndex: i === this._chosen }));
  }
}

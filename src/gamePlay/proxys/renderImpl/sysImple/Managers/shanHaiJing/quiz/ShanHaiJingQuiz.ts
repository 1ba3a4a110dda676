/*
 * Leads the player through the questions of one event. Each question has two phases, told apart by
 * showAnswerResult: first options are chosen against the countdown, then the right one is shown
 * until btnGo is tapped again. An answer, by tap or by timeout, goes through _answer(), which
 * marks it, notes it in the event and tells the server. After the last one the panel closes and
 * the outcome is shown from SysRef.shanHaiJing.lastEvent. openByEvent() is the way in, because it
 * sets up the state that renderInfo() reads.
 */
import type { PointerInput } from '#engine';
import {
  ChatType,
  GamePlayTpl,
  NetUtils,
  SendMsgTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TipsBase,
  UIStage,
  UITools,
} from '#game';
import { shanhaijing2UI } from '#views';
import { ShanHaiJingCmd } from '../ShanHaiJingCmd';
import { ShanHaiJingTravelRwd } from '../ShanHaiJingTravelRwd';
import { ANSWER_SECONDS, QUESTIONS } from '../seasRules';
import { ShanHaiJingQuizTpl } from '../tpl/ShanHaiJingQuizTpl';
import type { Question, ShanHaiJingEventVO } from '../vo/ShanHaiJingEventVO';
import { optionsOf } from './optionsOf';
import type { AnswerOption } from './ShanHaiJingAnswerCell';
import { Mark } from './ShanHaiJingMarkCell';

const texts = {
  submit: 1961, // 提交
  next: 2003, // 下一题
  finish: 2024, // 完成
  helpers: 2025, // [0]人选择
  number: 2029, // 第[0]题
  left: 2030, // 剩余[0]秒
  late: 2031, // 答案已经揭晓，无需求助
  helps: 66718005, // 今日还可求助[0]次
  choose: 66718011, // 请先选择一个答案
};

/** Questions one after the other, against the clock; others can be asked what they would say. */
export class ShanHaiJingQuiz extends TipsBase<shanhaijing2UI, ShanHaiJingEventVO> {
  private _eventVO: ShanHaiJingEventVO | null = null;
  private questionInfo: readonly number[] = [];
  private questionIndex = 0;
  private questionTpl: ShanHaiJingQuizTpl | null = null;
  /**
   * One mark for each entry of questionInfo, in the same order; _isLast and the final win are read
   * from it.
   */
  private questionAnswer: number[] = [];
  /**
   * Counts from 0, with -1 for no choice, while answers in the table and in messages count from 1.
   */
  private currentChooseIndex = -1;
  private showAnswerResult = false;
  private readonly _timerServer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(shanhaijing2UI);
    this._timerServer.timerListener = (rest) => this.loopTimer(rest);
  }

  protected override initManager(): void {}

  get eventVO(): ShanHaiJingEventVO | null {
    return this._eventVO;
  }
  get nowQuestionIndex(): number {
    return this.questionIndex;
  }

  /** Goes on with the first question that has no answer yet. */
  openByEvent(event: ShanHaiJingEventVO): void {
    this._eventVO = event;
    this.questionInfo = event.questionIdsArr;
    this.questionIndex = 0;
    this.currentChooseIndex = -1;
    this.showAnswerResult = false;
    // Needs the event, its ids and an index of 0 set before it, as it reads the first two and
    // moves the third.
    this.setQuestionAnswer();
    this.open(event);
  }

  /** There is news from helpers. */
  refreshEvent(event: ShanHaiJingEventVO): void {
    // The event is taken over even while the panel is closed; _drawOptions() then leaves the view
    // alone.
    this._eventVO = event;
    this._drawOptions();
  }

  helpsLeft(left: number): void {
    if (this.isOpen) this._ui.labHelps.text = StrTools.toStr(texts.helps, [left]);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    UIStage.getMe().setStagePosConfig(_ui, { strict4Close: true });
    _ui.listAnswer.on('select', this, this.listAnswerSelect);
    // A tap anywhere else takes the choice of helpers away.
    _ui.on('mousedown', this, ({ target }) => {
      // btnHelp is left out because its own click shows the box, which would otherwise vanish
      // between the press and the click.
      if (_ui.imgOpt.visible && !UITools.isBelong(target, _ui.imgOpt) && target !== _ui.btnHelp)
        _ui.imgOpt.visible = false;
    });
  }

  protected override afterClose(): void {
    super.afterClose();
    // A countdown that ran on would reach zero behind the closed panel and send a wrong answer.
    this._timerServer.stopCount();
    // Who leaves by the back key reads what it has brought, too.
    const isOver = this.showAnswerResult && this._isLast && UIStage.getMe().isAskedToClose;
    // The normal way out doesn't come through here a second time, since _goOn() clears
    // showAnswerResult before _end() closes the panel.
    if (isOver && SysRef.shanHaiJing.lastEvent?.reward.length) this._showOutcome();
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnGo: () => this._goOn(),
      btnHelp: () => this._askWhom(),
      btnjob1: () => this.sendHelp(ChatType.WORLD),
      btnjob2: () => this.sendHelp(ChatType.GUILD),
    });
  }

  private get _record(): Question | undefined {
    return this._eventVO?.questions[this.questionInfo[this.questionIndex]];
  }
  private get _isLast(): boolean {
    return this.questionIndex === this.questionAnswer.length - 1;
  }

  private setQuestionAnswer(): void {
    // Each answered question moves the index on by one, but not past the last. With three ids and
    // the first two answered it ends at 2, the third question. This finds the first open one as
    // long as they are answered in order.
    this.questionAnswer = this.questionInfo.map((id) => {
      const answer = this._eventVO?.questions[id]?.answer;
      if (!answer) return Mark.OPEN;
      if (this.questionIndex < this.questionInfo.length - 1) this._step('setQuestionAnswer');
      return answer === ShanHaiJingQuizTpl.queryByQuizID(id)?.answer ? Mark.RIGHT : Mark.WRONG;
    });
  }

  private _step(where: string): void {
    this.questionIndex++;
    // Only reports an index that has run too far; it doesn't pull it back.
    if (this.questionIndex >= QUESTIONS) this._report(where);
  }

  private _report(where: string, more = ''): void {
    const lines = [`ShanHaiJingQuiz.${where}`, `questionIndex:${this.questionIndex}`];
    NetUtils.submitErrorInfo(
      [...lines, `questionInfo:${this.questionInfo.join()}`, ...(more ? [more] : [])].join('\n'),
    );
  }

  // --- A question
  protected override renderInfo(): void {
    const { _ui, questionIndex } = this;
    _ui.imgOpt.visible = false;
    // Once the answer is shown, a new render must neither load a question nor start the clock
    // again.
    if (!this.showAnswerResult) {
      this.questionTpl = ShanHaiJingQuizTpl.queryByQuizID(this.questionInfo[questionIndex] ?? 0);
      if (!this.questionTpl) {
        this._report('renderInfo');
        return;
      }
      _ui.question.text = this.questionTpl.quizDesc;
      _ui.labCnt.text = StrTools.toStr(texts.number, [`${questionIndex + 1}/${this.questionInfo.length}`]);
      _ui.labCountDown.visible = true;
      // ANSWER_SECONDS is the id of a table row whose value is in seconds; the timer counts in
      // milliseconds.
      this._timerServer.startCount(1000 * GamePlayTpl.queryValueByID(ANSWER_SECONDS));
    }
    this._redraw();
  }

  private loopTimer(rest: number): void {
    if (rest > 0) {
      // 4600 milliseconds left are shown as 5 seconds.
      this._ui.labCountDown.text = StrTools.toStr(texts.left, [Math.round(rest / 1000)]);
      return;
    }
    const { questionTpl } = this;
    if (!questionTpl) return;
    // Whoever says nothing is wrong.
    const other = questionTpl.option2 ? 2 : 0;
    // Sends an option that is sure to be wrong: 2 when the first is right, or 0 if there is no
    // second, and 1 in the other cases.
    this._answer(questionTpl.answer === 1 ? other : 1, Mark.WRONG);
  }

  private listAnswerSelect(index: number): void {
    if (index < 0) return;
    this._ui.listAnswer.selectedIndex = -1;
    if (this.showAnswerResult) return;
    // A second tap on the chosen option takes the choice back.
    this.currentChooseIndex = index === this.currentChooseIndex ? -1 : index;
    this._drawOptions();
  }

  private _answer(answer: number, mark: number): void {
    const { _eventVO: event, _record: record, questionIndex: index } = this;
    // Set before the redraw at the end, which reads it to show the right option and change the
    // label of btnGo.
    this.showAnswerResult = true;
    this.questionAnswer[index] = mark;
    if (record && event) {
      // Noted here at once, so that opening the event again counts this question as answered
      // without waiting for the server.
      record.answer = answer;
      const { area, id } = event;
      this.sendRpcNotice(ShanHaiJingCmd.Answer, {
        index,
        answer,
        chapter: area?.chapterID,
        region: area?.id,
        event: id,
      });
    }
    this.refreshPanel();
  }

  private _goOn(): void {
    const { currentChooseIndex: chosen, questionTpl } = this;
    // The same button submits in the first phase and goes on in the second.
    if (!this.showAnswerResult) {
      if (chosen < 0) SendMsgTools.message(StrTools.toStr(texts.choose));
      else this._answer(chosen + 1, chosen + 1 === questionTpl?.answer ? Mark.RIGHT : Mark.WRONG);
      return;
    }
    this.showAnswerResult = false;
    if (this._isLast) {
      this._end();
      return;
    }
    // The index moves first, because renderInfo() loads the question it points to and starts its
    // clock.
    this._step('click');
    this.currentChooseIndex = -1;
    this.renderInfo();
  }

  private _end(): void {
    this.closeMe();
    SysRef.shanHaiJingDetail.openMe();
    this._showOutcome();
  }

  private _showOutcome(): void {
    const { lastEvent } = SysRef.shanHaiJing;
    if (!lastEvent) return;
    // A single wrong or open mark makes it a loss; a question that timed out is marked wrong.
    const win = this.questionAnswer.every((mark) => mark === Mark.RIGHT);
    ShanHaiJingTravelRwd.getMe().openWithInfo({ rewards: lastEvent.reward, win, event: lastEvent });
  }

  private refreshPanel(): void {
    this._timerServer.stopCount();
    this._ui.labCountDown.visible = false;
    this._ui.imgOpt.visible = false;
    this._redraw();
  }

  private _redraw(): void {
    const { answerPro, btnGo } = this._ui;
    const next = this._isLast ? texts.finish : texts.next;
    btnGo.label = StrTools.toStr(this.showAnswerResult ? next : texts.submit);
    answerPro.array = this.questionAnswer.map((mark) => ({ mark }));
    this._drawOptions();
  }

  private _drawOptions(): void {
    const { _record: record, currentChooseIndex: chosen, questionTpl, showAnswerResult: isKnown } = this;
    if (!questionTpl || !this.isOpen) return;
    // A missing record is reported, but the options are still drawn, with no counts from helpers.
    if (!record) this._report('listAnswerRender', `eventVO.questions:${JSON.stringify(this._eventVO?.questions)}`);
    this._ui.listAnswer.array = optionsOf(questionTpl).map((option, i): AnswerOption => {
      const isRight = i + 1 === questionTpl.answer;
      // Helpers' keys count from 1: an entry with key 2 and val 5 puts a 5 on the second option.
      // An option nobody took shows 0.
      const helpers = Number(record?.assistanswer.find(({ key }) => key === i + 1)?.val ?? 0);
      // The right option is always marked once the answer is known, a wrong one only if it was
      // chosen. After a timeout with no choice there is therefore no cross.
      return {
        ...option,
        chooseIndex: i === chosen,
        right: isKnown && isRight,
        wrong: isKnown && i === chosen && !isRight,
        assist: !isKnown && record?.assistid ? StrTools.toStr(texts.helpers, [helpers]) : '',
      };
    });
  }

  // --- Help
  private _askWhom(): void {
    if (this.showAnswerResult) SendMsgTools.message(StrTools.toStr(texts.late));
    else this._ui.imgOpt.visible = true;
  }

  private sendHelp(channel: number): void {
    const { _eventVO: event, questionIndex: index } = this;
    this._ui.imgOpt.visible = false;
    if (!event || this.showAnswerResult) return;
    const { area, id } = event;
    this.sendRpcNotice(ShanHaiJingCmd.Assist, {
      chapter: area?.chapterID,
      region: area?.id,
      event: id,
      index,
      channel,
    });
  }
}

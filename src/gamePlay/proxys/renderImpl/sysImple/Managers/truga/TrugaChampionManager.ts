import type { PointerInput } from '#engine';
import {
  CsChapionOpen,
  CsChapionRecord,
  CsPeriodType,
  IntroPanel,
  KnockoutPage,
  PeriodType,
  SendMsgTools,
  SysRef,
  Time,
} from '#game';
import type { pbSyncCenChampionIng, stReturnCenChampionGuessInfo, stReturnCenChampionMainUI } from '#netData';
import { neighbours } from './neighbours';
import { TrugaQuiz } from './TrugaQuiz';
import { TrugaRacePanel } from './TrugaRacePanel';
import { TrugaRank } from './TrugaRank';
import { TrugaTop64 } from './TrugaTop64';
import { BARRAGE, PREPARATION, TrugaAsk } from './trugaRules';

const RULES = 1216; // 1. 用霸主令招揽英雄，布好六人阵容，选好技能，再逐层挑战。 2. 每天首次通关…
const texts = {
  notIn: 132, // 这一轮没有你的对阵
  closed: 140, // 活动尚未开启
  notNow: 155, // 当前阶段无法调整阵容
} as const;
/** Of `CsChapionOpen`. */
const CONTEST = 1;
const BEGUN = 1;
/** On the sheet of the tower's window. */
const PLACE = { x: 36, top: 206, bottom: 36 };
/** Of five: the first, and how far they are apart. */
const DOOR = { x: 75, step: 132 };

/** The contest of the overlord tower: its heroes meet those of all servers. */
export class TrugaChampionManager extends KnockoutPage<stReturnCenChampionMainUI> {
  protected readonly asks = '31.188';
  protected readonly closedText = 1390;
  protected readonly barrage = BARRAGE;
  /** Which contest of the season the server has told of last. */
  private _grade = 0;
  /** When the next contest begins, in ms. */
  private _next = 0;

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '31.185': this.updateInfo,
      '31.186': ({ infos }) => this.showReports(infos),
      '31.190': (info) => this.answer(TrugaRacePanel.getMe(), (panel) => panel.showPanel(info)),
      '31.191': this._quiz,
      '31.192': (log) => this.answer(CsChapionRecord.getMe(), (panel) => panel.openPanel(log, true)),
      '31.194': (ranks) => this.answer(TrugaRank.getMe(), (panel) => panel.showPanel(ranks)),
      '31.196': this._noticed,
    });
  }

  /** While it rests, the server's seconds lead to the next one. */
  protected override updateInfo(main: stReturnCenChampionMainUI): void {
    super.updateInfo(main);
    const rest = this.chapionOpen ? 0 : 1000 * main.timeval;
    this._next = Time.nowMs + rest;
    this.untilOpen.startLeft(rest);
  }

  /** Ms of the tower's season that are left while the contest is held, or once the next one begins: below 0 that is in another season. */
  get leftInSeason(): number {
    const { leftTime = 0 } = neighbours.overlordPagodaMan ?? {};
    return leftTime - (this.chapionOpen ? 0 : Math.max(0, this._next - Time.nowMs));
  }

  get chapionOpen(): boolean {
    const { actstage = CsPeriodType.WAIT } = this._data ?? {};
    return actstage > CsPeriodType.WAIT && actstage < CsPeriodType.OVER;
  }
  /** A season of the tower runs. */
  get fighting(): boolean {
    return neighbours.overlordPagoda?.fighting ?? false;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnBarrage, btnDazen, btnFormat, btnRank, btnRecord, btnShop, btnTop } = this._ui;
    const { imgStage, labOpen, labQuiz, labTipTime } = this._ui;
    imgStage.skin = 'ui/arena/championTower.webp';
    btnDazen.visible = btnShop.visible = false;
    [btnTop, btnRecord, btnFormat, btnRank, btnBarrage].forEach((door, i) => {
      door.x = DOOR.x + i * DOOR.step;
    });
    labTipTime.text = '';
    labOpen.text = '塔里的英雄还在磨剑';
    labQuiz.text = '说说谁会赢，不花一文';
    Object.assign(this._ui, PLACE);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { imgSheet } = neighbours.overlordPagodaMan!.UI;
    imgSheet.visible = true;
    this.onceClosed(() => {
      imgSheet.visible = false;
    });
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnMyRace: () => {
        if (this._data?.canbattle) this._ask(TrugaAsk.OWN);
        else SendMsgTools.messageLocalText(texts.notIn);
      },
      btnRecord: () => this.reqReports(),
      btnTop: () => TrugaTop64.getMe().openMe(),
      btnRank: () => this.reqRanks(),
      btnFormat: () => this._lineUp(),
      btnQuiz: () => this._ask(this.chapionOpen ? TrugaAsk.GUESS : TrugaAsk.GUESSES),
      btnBarrage: () => this.checkSendBarrage(),
      btnNoBarr: () => {
        this.hideBarrage = !this.hideBarrage;
      },
    });
  }

  private _ask(nType: number): void {
    this.sendRpcNotice('31.188', { nType });
  }

  /** Line-ups change while all prepare, and only in a season of the tower. */
  private _lineUp(): void {
    if (this._data && this._data.roundstage !== PREPARATION) SendMsgTools.messageLocalText(texts.notNow);
    else if (!this.fighting) SendMsgTools.messageLocalText(texts.closed);
    else SysRef.trugaFmtPanel.openOverLordFmt();
  }

  protected reqUIInfo(): void {
    this._ask(TrugaAsk.MAIN);
  }

  protected reqReports(): void {
    this._ask(TrugaAsk.REPORTS);
  }

  protected reqBets(): void {
    this._ask(TrugaAsk.GUESSES);
  }

  protected get pairPanels() {
    return [TrugaRacePanel.getMe(), TrugaQuiz.getMe()];
  }

  protected get ranking() {
    return TrugaRank.getMe();
  }

  protected reqRanks(): void {
    this._ask(TrugaAsk.RANK);
  }

  protected stageName(stage: number): string {
    return PeriodType.getRaceTrugaiod(stage);
  }

  private _quiz(info: stReturnCenChampionGuessInfo): void {
    const quiz = { ...info, leftval: 0, rightval: 0, nResVal: 0, nNewResVal: 0 };
    this.answer(TrugaQuiz.getMe(), (panel) => panel.showPanel(quiz));
  }

  private _noticed({ _info: info, _Round: grade }: pbSyncCenChampionIng): void {
    this._grade = grade;
    const isElsewhere = !this.isOpen && !SysRef.trugaField.isOpen;
    if (info && isElsewhere && this._grade && this.fighting)
      CsChapionOpen.getMe().showMe(info.itemid === BEGUN, CONTEST, grade);
  }
}

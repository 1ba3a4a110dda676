import type { stCrsChampionLog, stReturnCrsChampionMainUI } from '#netData';
import { StringTpl } from '#src/game/orv/render/sysTools/utils/StringTpl';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { TimerCountMode } from '#src/game/orv/render/sysTools/utils/timer/TimerCountMode';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { ModelBox } from '#src/script/ModelBox';
import { kuafuguanjunsaiUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import { isWanted } from '../../Questions';
import { BarrageManager } from '../chapionship/BarrageManager';
import { PeriodType } from '../chapionship/PeriodType';
import { RaceStanding } from '../chapionship/RaceStanding';
import { modelOf, ownDuelist } from '../contest/Duelist';
import type { CsChapionQuiz } from './CsChapionQuiz';
import type { CsChapionRacePanel } from './CsChapionRacePanel';
import type { CsChapionRank } from './CsChapionRank';
import { CsChapionRecord } from './CsChapionRecord';
import { CsChapionReport } from './CsChapionReport';
import { CsPeriodType } from './CsPeriodType';

type MainState = Omit<stReturnCrsChampionMainUI, 'chats'> & Partial<Pick<stReturnCrsChampionMainUI, 'chats'>>;

/** Row of the long texts: who is in or out. */
const RISE = 1153;
/** A word on each stage. */
const TIPS = 1154;
const UNTIL_GUESSES = '距竞猜';

const neighbours = neighboursOf<{
  readonly csChpionBarrage: { showType(type: number): void; rest(type: number): void };
}>();

/** The page of a knockout between servers: where it stands, by what the server has told last. */
export abstract class KnockoutPage<S extends MainState = MainState> extends ManagerBase<kuafuguanjunsaiUI> {
  protected _data: S | null = null;
  protected _tip: readonly string[] = [];
  protected _tipRise: readonly string[] = [];
  private _hideBarrage = false;
  private readonly _standing = new RaceStanding();
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');
  /** While it rests. */
  protected readonly untilOpen = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(kuafuguanjunsaiUI);
  }

  /** What it says while it rests. */
  protected abstract readonly closedText: number;
  /** The channel of its barrage. */
  protected abstract readonly barrage: number;
  /** Whether it is held now. */
  abstract get chapionOpen(): boolean;
  /** Asks for the state once more. */
  protected abstract reqUIInfo(): void;
  /** Asks for the player's own fights. */
  protected abstract reqReports(): void;
  /** Asks whom the player has backed. */
  protected abstract reqBets(): void;
  /** The request by which the player asks for all that opens from here. */
  protected abstract readonly asks: '31.95' | '31.188';
  /** Those that show a pairing of the round. */
  protected abstract get pairPanels(): readonly (CsChapionRacePanel | CsChapionQuiz)[];
  /** Who stands where; it moves with each round. */
  protected abstract get ranking(): CsChapionRank;
  protected abstract reqRanks(): void;
  protected abstract stageName(stage: number): string;

  protected override initManager(): void {
    this.follow({
      '2.9': (said) => {
        const layer = BarrageManager.getMe();
        if (said.btChatType === this.barrage && layer.isOpen) layer.hear(said);
      },
    });
  }

  get data(): S | null {
    return this._data;
  }

  get hideBarrage(): boolean {
    return this._hideBarrage;
  }
  set hideBarrage(hides: boolean) {
    this._hideBarrage = hides;
    this._ui.btnNoBarr.label = hides ? '开弹幕' : '关弹幕';
    BarrageManager.getMe().showByCmder(this, !hides);
  }

  /** What makes no sense while it rests. */
  protected set btnDisable(disabled: boolean) {
    const { btnBarrage, btnMyRace } = this._ui;
    for (const button of [btnBarrage, btnMyRace]) button.disabled = disabled;
    if (disabled) neighbours.csChpionBarrage.rest(this.barrage);
  }

  protected updateInfo(data: S): void {
    const before = this._data;
    this._data = data;
    if (data.actstage) this._standing.turn(data.canbattle, data.actstage === CsPeriodType.TRIAL);
    if (before?.roundstage !== data.roundstage || before.roundval !== data.roundval) {
      this._closePairs();
      this._renewLists();
    }
    this.refreshRound();
  }

  /** What the player has asked for, or the page itself. */
  protected showReports(records: readonly stCrsChampionLog[]): void {
    if (this._standing.learnFrom(records)) this.refreshRound();
    else this.answer(CsChapionReport.getMe(), (panel) => panel.showPanel(records));
  }

  /** Shows it unless the player has gone on meanwhile. */
  protected answer<P extends ManagerBase>(panel: P, show: (panel: P) => void): void {
    if (isWanted(this.asks, panel)) show(panel);
  }

  protected override initPanel(): void {
    this._timer.timerListener = this.timeListener.bind(this);
    this.untilOpen.timerListener = this.time4Open.bind(this);
    [this._tipRise, this._tip] = [RISE, TIPS].map((id) =>
      TplTable.getTbl(StringTpl).getTplInfo(id)!.content.split('|'),
    );
  }

  protected override afterOpen(): void {
    this._ui.modelOwn.getComponent(ModelBox).show(modelOf(ownDuelist()));
    this.refreshRound();
    const layer = BarrageManager.getMe();
    if (layer.isIdle) layer.recall(this._data?.chats ?? []);
    // Its button may have been built anew since.
    this.hideBarrage = this._hideBarrage;
    this.reqUIInfo();
    this.keepAsking(this._renewLists);
  }

  /** A fight shows for a while before its result counts: nobody tells then. */
  private _renewLists(): void {
    if (this.ranking.isOpen) this.reqRanks();
    if (CsChapionReport.getMe().isOpen) this.reqReports();
    if (CsChapionRecord.getMe().isOpen) this.reqBets();
  }

  protected override afterClose(): void {
    BarrageManager.getMe().showByCmder(this, false);
  }

  /** Where it stands. */
  protected refreshRound(): void {
    if (!this.uiLoader?.view || !this.isOpen) return;
    const { _data: data, _ui } = this;
    const isOn = !!data && this.chapionOpen;
    this.btnDisable = !isOn;
    // Whom the player has backed can be looked up while it rests, too.
    _ui.btnQuiz.disabled = !data;
    _ui.imgOpen.visible = !isOn;
    _ui.boxInfo.visible = isOn;
    _ui.labRise.visible = isOn;
    this.showRound(isOn ? data.actstage : CsPeriodType.WAIT);
    if (!isOn) {
      _ui.labTip.text = StrTools.getLocalText(this.closedText);
      return;
    }
    const { actstage, roundstage, roundval, timeval } = data;
    // Once it is over, nothing more is to come.
    if (timeval > 0) this._timer.startCount(timeval * 1000);
    else this._timer.stopCount();
    _ui.labTime.visible = timeval > 0;
    this._standing.learnBy(() => this.reqReports());
    this._standing.show(_ui.labRise, this._tipRise, CsPeriodType.getRoundDesc(actstage));
    _ui.labRound.text = this.stageName(actstage);
    _ui.labGrade.text = PeriodType.getRoundPeriod(roundval || 1);
    UITools.showViewSwitcherByName(_ui.boxRoundpPriod, `${roundstage}`);
    _ui.labTip.text = this._tip[actstage] ?? '';
  }

  /** The lanterns of all stages so far; the first one is for those who still prepare. */
  protected showRound(now: number): void {
    const { img0, img1, img2, img3 } = this._ui;
    img0.skin = CsPeriodType.getTabPeriod(CsPeriodType.TRIAL, true);
    for (const [i, lamp] of [img1, img2, img3].entries()) lamp.skin = CsPeriodType.getTabPeriod(i + 1, i + 1 <= now);
  }

  /** A pairing that is on the screen goes on with the round. */
  protected timeListener(rest: number, text: string): void {
    if (this.isOpen) this._ui.labTime.text = rest > 0 ? text : '00:00:00';
    const shown = this.pairPanels.filter((panel) => panel.isOpen);
    if (rest > 0) {
      const period = CsPeriodType.getRoundPeriodDesc(this._data?.roundstage ?? 0);
      for (const panel of shown) this.tickPair(panel, text, period);
      return;
    }
    this._timer.stopCount();
    this._closePairs();
    this.timeIsUp();
  }

  /** What they show is over. */
  private _closePairs(): void {
    for (const panel of this.pairPanels) panel.closeMe();
  }

  protected tickPair(panel: CsChapionRacePanel | CsChapionQuiz, text: string, period: string): void {
    panel.view.labTime.text = text;
    // All prepare for the next round, and then guess on it.
    panel.view.labRoundPeriod.text = 'isPast' in panel && panel.isPast ? UNTIL_GUESSES : period;
  }

  /** The countdown to the next one. */
  protected time4Open(rest: number, text: string): void {
    if (this.isOpen && !this.chapionOpen) this._ui.labOpen.text = `距开赛 ${text}`;
    if (rest <= 0) this.reqUIInfo();
  }

  protected timeIsUp(): void {
    this.reqUIInfo();
  }

  protected checkSendBarrage(): void {
    neighbours.csChpionBarrage.showType(this.barrage);
  }
}

/*
 * Keeps what the server tells about the championship and renders its main panel. The handlers in
 * initManager store each notice or answer, then redraw this panel and the related ones that are
 * open. 16.49 brings the current period, 16.54 whether the championship is open, 16.53 the matches
 * and 16.50 the ranking. Since the ranking is asked for with several aims, _opens notes beforehand
 * what its answer is to open. Several buttons only send a request, and the answer opens the panel.
 */
import type { PointerInput } from '#engine';
import { timer } from '#engine';
import {
  BitTools,
  CombatStatisticsPanel,
  GamePlayTpl,
  IntroPanel,
  isWanted,
  ManagerBase,
  ModelBox,
  MyLogicData,
  modelOf,
  neighboursOf,
  ownDuelist,
  PeriodType,
  RaceStanding,
  RDBinder,
  RDType,
  SendMsgTools,
  StringTpl,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TplTable,
} from '#game';
import type {
  pbCLQueryMobai,
  pbClChartInfo,
  pbClNoticeFightResult,
  pbClNoticeOpenInfo,
  pbClPeriodTrans,
  pbClQueryChart,
  pbClRaceInfo,
} from '#netData';
import { guanjunsaiUI } from '#views';
import { BarrageChild } from './BarrageChild';
import { ChapionOpenPanel } from './ChapionOpenPanel';
import { ChapionReportPanel } from './ChapionReportPanel';
import { ChapionRwdPanel } from './ChapionRwdPanel';
import { bestOf, ChapionTop3Panel } from './ChapionTop3Panel';
import { ChapionTopPanel } from './ChapionTopPanel';
import { BARRAGE, FUNCTION, Setting, TEAM } from './championshipRules';
import { QuizRecordPanel } from './QuizRecordPanel';
import type { FightRecordRet } from './RecordRetCus';

const texts = {
  notIn: 386, // 这会儿没有你的对阵
  noBets: 299, // 现在不是竞猜时间
  closed: 1073, // 下一届比赛尚未开始
  span: 384, // 本届时间：
  worshipped: 1823, // 膜拜成功，获得&0&灵贝
} as const;
/** Row of the long texts: who is in or out. */
const RISE = 1122;
/** A word on each stage. */
const TIPS = 1123;
const INTRO = 23; // 1. 夺魁赛分为选拔赛、巅峰赛和总决赛，每周举行一届，每日两轮。 2. 比赛由系…
const SHELF = [1, 2] as const;
const DAY = 86_400;
/**
 * Counted in days, whereas DAY and LENGTH are in seconds.
 */
const WEEK = 7;
/**
 * Six days after the beginning falls on the seventh day, so both ends shown belong to the same
 * week.
 */
const LENGTH = 6 * DAY;

const neighbours = neighboursOf<{
  readonly csChpionBarrage?: { showType(type: number): void; rest(type: number): void };
}>();

/** The championship of the server, and what all its panels know of it. */
export class ChapionShipManager extends ManagerBase<guanjunsaiUI> {
  static override readonly FUN_ID = FUNCTION;
  /** What happens with the next fight record: 0 plays it, 1 shows its statistics. */
  operType = 0;
  /**
   * From 16.49; null until it has come, and the panel then renders as if the championship were
   * closed.
   */
  private _data: pbClPeriodTrans | null = null;
  private _state: pbClNoticeOpenInfo | null = null;
  /**
   * The first is the player's match that ChapionRacePanel shows. Results are written into these
   * very objects by _decided.
   */
  private _race: pbClRaceInfo[] = [];
  private _mobai: pbCLQueryMobai | null = null;
  /**
   * Known only after the bracket has asked for it, and forgotten with each 16.49.
   */
  private _champion: pbClChartInfo | null = null;
  /** Whom others can worship; null until the server was asked. */
  private _idols: readonly pbClChartInfo[] | null = null;
  /** What the next ranking opens: whatever was asked for last. */
  private _opens: 'top3' | 'bracket' | null = null;
  private readonly _standing = new RaceStanding();
  private _hideBarrage = false;
  private _rise: readonly string[] = [];
  private _tips: readonly string[] = [];
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hourhour]:[mm]:[ss]');

  constructor() {
    super(guanjunsaiUI);
  }

  protected override initManager(): void {
    this.follow({
      '16.46': ({ infos }) => {
        const panel = ChapionReportPanel.getMe();
        // The same answer serves two askers: _refresh, through learnBy, to find out the player's
        // standing, and the button for the records. When the standing takes it, only this panel is
        // redrawn and the records stay closed.
        if (this._standing.learnFrom(infos)) this._refresh();
        else if (isWanted('16.46', panel)) panel.showPanel(infos);
      },
      '16.47': this._worshipped,
      '16.48': ({ starttime, topthree }) => {
        // Without a start time there is nothing to show.
        if (starttime) ChapionTopPanel.getMe().showPanel(topthree, starttime);
      },
      '16.49': this._turned,
      '16.50': this._ranked,
      '16.52': this._replay,
      '16.53': ({ infos }) => {
        this._race = infos;
        this._refreshOthers();
      },
      '16.54': this._opened,
      '16.59': this._decided,
      '16.81': ({ infos }) => {
        BarrageChild.getMe().lines = infos;
      },
      '2.9': (said) => {
        if (said.btChatType === BARRAGE && this._showsBarrage) BarrageChild.getMe().hear(said);
      },
      funcConditionInited: this._checkOpen,
    });
  }

  get data(): pbClPeriodTrans | null {
    return this._data;
  }
  get raceInfo(): readonly pbClRaceInfo[] {
    return this._race;
  }
  get chapionState(): pbClNoticeOpenInfo | null {
    return this._state;
  }
  get mobaiInfo(): pbCLQueryMobai | null {
    return this._mobai;
  }
  getChapionInfo(): pbClChartInfo | null {
    return this._champion;
  }

  get hideBarrage(): boolean {
    return this._hideBarrage;
  }
  /**
   * Writes to the button, so the view must exist. Assigning the present value again is useful too:
   * afterOpen does so to restore the label and the barrage.
   */
  set hideBarrage(hides: boolean) {
    this._hideBarrage = hides;
    this._ui.btnNoBarr.label = hides ? '开弹幕' : '关弹幕';
    BarrageChild.getMe().showByCmder(this, !hides);
  }

  /** What makes no sense while it rests. Whom the player has backed can still be looked up. */
  set btnDisable(disabled: boolean) {
    const { btnBarrage, btnMyRace } = this._ui;
    for (const button of [btnBarrage, btnMyRace]) button.disabled = disabled;
    if (disabled) neighbours.csChpionBarrage?.rest(BARRAGE);
  }

  protected override initPanel(): void {
    RDBinder.bindRD(this._ui.imgTipWorship, RDType.CUP_WORSHIP);
    this._timer.timerListener = (_, text) => {
      this._ui.labTime.text = text;
    };
    // Each text holds its pieces separated by '|'. Both rows must exist in the table, or the panel
    // fails to initialise.
    [this._rise, this._tips] = [RISE, TIPS].map((id) => TplTable.getTbl(StringTpl).getTplInfo(id)!.content.split('|'));
  }

  protected override afterOpen(): void {
    this._ui.modelOwn.getComponent(ModelBox).show(modelOf(ownDuelist()));
    this._refresh();
    // Its button may have been built anew since.
    this.hideBarrage = this._hideBarrage;
  }

  protected override afterClose(): void {
    this._timer.stopCount();
    BarrageChild.getMe().showByCmder(this, false);
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnIntro: () => IntroPanel.getMe().showIntro(INTRO),
      btnShop: () => SysRef.shopManager.openByType(...SHELF),
      btnMyRace: () => this._openRace(),
      btnDazen: () => {
        this._opens = 'top3';
        this.sendRpcNotice('16.50', {});
      },
      btnRecord: () => this.sendRpcNotice('16.46'),
      btnTop: () => this._openBracket(),
      btnRank: () => {
        // Drops an earlier wish, so that an answer still on its way doesn't open another panel
        // over this one.
        this._opens = null;
        ChapionRwdPanel.getMe().openMe();
      },
      btnFormat: () => SysRef.cardFormatManager.openID(TEAM),
      btnQuiz: () => {
        // While closed it asks for the past bets; while open it asks for the current quiz, or says
        // that it isn't the time for it.
        if (!this._state?.open) this.sendRpcNotice('16.57');
        else if (this._hasQuiz) this.sendRpcNotice('16.58');
        else SendMsgTools.messageLocalText(texts.noBets);
      },
      btnBarrage: () => neighbours.csChpionBarrage?.showType(BARRAGE),
      btnNoBarr: () => {
        this.hideBarrage = !this._hideBarrage;
      },
    });
  }

  private get _showsBarrage(): boolean {
    // The barrage belongs to two places, the main panel and the field where fights are watched;
    // elsewhere messages are dropped.
    return !this._hideBarrage && (this.isOpen || SysRef.chapionShipField.isOpen);
  }

  /** While all prepare for the very first fight, there is none to bet on or to watch. */
  private get _hasQuiz(): boolean {
    const { clperiod = 0, roundindex = 0, roundperiod = 0 } = this._data ?? {};
    // Period, round and its part all at 0 is the very first preparation: 0 + 0 + 0 gives no quiz,
    // while 0 + 0 + 1 does.
    return !!this._state?.open && clperiod + roundindex + roundperiod > 0;
  }

  private _openRace(): void {
    // The player needs a match, must take part, and the round must be past its part 0.
    if (!this._race.length || !this._data?.roundperiod || !this._data.isjoin) {
      SendMsgTools.messageLocalText(texts.notIn);
      return;
    }
    // Opens at once with the match already known; the answer to 16.53 then replaces it and
    // refreshes the open panel.
    SysRef.chapionRacePanel.openMe();
    // Both may have changed their line-ups since the round began.
    this.sendRpcNotice('16.53');
  }

  private _openBracket(): void {
    // A known champion means that the ranking needn't be asked for again. Otherwise _ranked opens
    // the bracket once the answer is here.
    if (this._champion) SysRef.chapionTop32Panel.openMe();
    else {
      this._opens = 'bracket';
      this.sendRpcNotice('16.50', {});
    }
  }

  private _opened(state: pbClNoticeOpenInfo): void {
    // Who comes while it is on finds it in the city.
    const begins = !!state.open && this._state?.open === 0;
    // Must come after begins was worked out, which compares with the previous state. Without a
    // previous state open is undefined, not 0, so the first notice announces nothing.
    this._state = state;
    this._refreshOthers();
    this._refresh();
    if (state.open) {
      SysRef.chapionTop32Panel.hideChampion();
      if (begins) ChapionOpenPanel.getMe().showMe();
    } else if (this.isOpen) this.btnDisable = true;
    this._checkOpen();
  }

  /**
   * A new period, round or part of a round has come. The ranking is asked for again only if it was
   * known before, and the quiz is marked as having a new fight only when the period or the round
   * differs, not for another part of the same round.
   */
  private _turned(data: pbClPeriodTrans): void {
    const before = this._data;
    this._data = data;
    this._standing.turn(!!data.isjoin, data.clperiod === PeriodType.TRIAL);
    // Who leads has changed with the last fights.
    this._champion = null;
    if (this._idols) this.sendRpcNotice('16.50', {});
    if (before?.clperiod !== data.clperiod || before.roundindex !== data.roundindex)
      SysRef.chapionQuizPanel.newFight = true;
    this._refresh();
  }

  /**
   * Brings results into the matches already held instead of asking for them again. Fights are
   * matched by their ids as text, and winside and roundnum are overwritten in place, so panels
   * that read raceInfo see them on the next refresh.
   */
  private _decided({ results }: pbClNoticeFightResult): void {
    if (!this._data) return;
    const [now, before, other] = this._race;
    for (const versusInfo of [(now ?? other)?.versusInfo, before?.versusInfo])
      for (const { fightid, roundnum, winside } of results)
        if (versusInfo && `${versusInfo.fightid}` === `${fightid}`) Object.assign(versusInfo, { winside, roundnum });
    SysRef.chapionQuizPanel.refreshLastInfo(results);
    this._refreshOthers();
    this._refresh();
  }

  private _ranked(chart: pbClQueryChart): void {
    const { _opens: opens } = this;
    // Used up by this answer. Rankings also come for worship alone, and those must not open a
    // panel.
    this._opens = null;
    this._idols = bestOf(chart.infos);
    this._checkWorship();
    const top3 = ChapionTop3Panel.getMe();
    const { chapionTop32Panel: bracket } = SysRef;
    if (opens === 'top3' && isWanted('16.50', top3)) top3.showPanel(chart.infos);
    // The champion is taken only for a bracket about to open. Its panel reads it in afterOpen, so
    // it is stored before openMe.
    if (opens !== 'bracket' || bracket.isOpen) return;
    this._champion = chart.infos[0] ?? null;
    if (isWanted('16.50', bracket)) bracket.openMe();
  }

  /**
   * The answer may arrive before the ranking is known; then the ranking is asked for, and _ranked
   * does the check.
   */
  private _worshipped(info: pbCLQueryMobai): void {
    // Remembered before the new info replaces it, to tell an added mark from one taken away.
    const before = this._mobai?.selfmobaiInfo ?? 0;
    this._mobai = info;
    if (info.errcode) SendMsgTools.msgByOper('16.47', info.errcode);
    if (this._idols) this._checkWorship();
    else this.sendRpcNotice('16.50', {});
    const panel = ChapionTop3Panel.getMe();
    if (!panel.isOpen) return;
    panel.showPanel(null, true);
    // A new day takes marks away, and only a worship adds one.
    if (info.selfmobaiInfo > before)
      SendMsgTools.messageLocalText(texts.worshipped, [GamePlayTpl.queryValueByID(Setting.WORSHIP)]);
  }

  /**
   * Lights the reminder while at least one idol is neither marked as worshipped nor the player.
   * Marks are numbered from 1, so the idol at 0 is looked up as 1. Until both the worship info and
   * the idols are known it stays off.
   */
  private _checkWorship(): void {
    const done = this._mobai?.selfmobaiInfo ?? 0;
    const isFree = ({ onlyid }: pbClChartInfo, i: number): boolean =>
      !BitTools.getBitBoolean(done, i + 1) && `${onlyid}` !== `${MyLogicData.roleOnlyId}`;
    RDBinder.sendTip(this, RDType.CUP_WORSHIP, !!this._mobai && !!this._idols?.some(isFree));
  }

  /**
   * A failed or empty answer ends here with operType kept; ChapionReportBox sets it to 0 itself
   * before asking for a replay.
   */
  private _replay(answer: FightRecordRet): void {
    const { errcode, fightrecord } = answer;
    SendMsgTools.msgByOper('16.52', errcode);
    if (errcode || !fightrecord) return;
    if (this.operType) CombatStatisticsPanel.getMe().showStatistics(fightrecord);
    else SysRef.othersManager.playAniByInsId(answer);
    this.operType = 0;
  }

  private _refreshOthers(): void {
    for (const panel of [SysRef.chapionRacePanel, SysRef.chapionTop32Panel]) if (panel.isOpen) panel.refresh();
    // These two hold lists of their own, which only a new answer can renew.
    if (ChapionReportPanel.getMe().isOpen) this.sendRpcNotice('16.46');
    if (QuizRecordPanel.getMe().isOpen) this.sendRpcNotice('16.57');
  }

  /** Where it stands. */
  private _refresh(): void {
    if (!this.isOpen) return;
    const { _data: data, _state: state, _ui } = this;
    // Both notices are needed: an open championship without period data still renders as closed.
    const isOn = !!state?.open && !!data;
    this._renderTime();
    this.btnDisable = !isOn;
    // The texts begin one stage earlier than the periods: period 0 takes the second piece.
    _ui.labTip.text = isOn ? this._tips[data.clperiod + 1] : StrTools.getLocalText(texts.closed);
    _ui.labRise.visible = isOn;
    // Asks for the player's records when the standing needs them; the 16.46 handler then calls
    // _refresh again.
    if (isOn) this._standing.learnBy(() => this.sendRpcNotice('16.46'));
    if (isOn) this._standing.show(_ui.labRise, this._rise, PeriodType.getRoundDesc(data.clperiod));
    _ui.labRound.text = isOn ? PeriodType.getRoundDesc(data.clperiod) : '休战';
    _ui.labGrade.text = isOn ? PeriodType.getRoundPeriod(data.roundindex + 1) : '';
    const period = isOn ? PeriodType.getSubPeriod(data.roundperiod) : '距开赛';
    _ui.labRoundpPriod.text = period;
    _ui.labRoundpPriod.visible = period !== '';
    // Counts down to the next part of the round, or while closed to the next opening. An unknown
    // opening gives 0, and the difference is kept from going negative.
    const ends = isOn ? data.nextroundperiodtime : (state?.nextopentime ?? 0);
    this._timer.startCount(Math.max(0, ends - MyLogicData.data.srvSysSec) * 1000);
    this._light(isOn ? data.clperiod : -1);
  }

  /** The lanterns of all stages so far; the first one is for those who still prepare. */
  private _light(now: number): void {
    const { img0, img1, img2, img3 } = this._ui;
    img0.skin = PeriodType.getTabPeriod(PeriodType.TRIAL, true);
    // With now at 1 the lamps of stages 0 and 1 are lit and that of stage 2 isn't; -1 lights none
    // of the three.
    for (const [stage, lamp] of [img1, img2, img3].entries()) lamp.skin = PeriodType.getTabPeriod(stage, stage <= now);
  }

  /** The week of the server in which it is held. */
  private _renderTime(): void {
    const { openSrvDay, openSrvSec } = MyLogicData.data;
    // Weeks run from the server's opening. On day 7 no full week has passed, since 6 / 7 rounds
    // down to 0; on day 8 one has, and the span begins 7 days after the opening.
    const begin = openSrvSec + Math.floor((openSrvDay - 1) / WEEK) * WEEK * DAY;
    const [from, to] = [begin, begin + LENGTH].map((second) => TimerServer.formatByMiniSec('[mo].[dd]', 1000 * second));
    this._ui.labTipTime.text = `${StrTools.getLocalText(texts.span)}${from}-${to}`;
  }

  /** The city has a way to it from the day before it opens. */
  private _checkOpen(): void {
    // Every notice may set a new timer, so the one still waiting is removed first.
    timer.clear(this, this._checkOpen);
    if (!this._state) return;
    const { nextopentime: opens, open } = this._state;
    const left = opens - MyLogicData.data.srvSysSec;
    SysRef.upcomingManager.setSeasons(FUNCTION, [1000 * opens]);
    const isNear = !!open || (opens > 0 && left <= DAY);
    // The list keeps the time that it was told first.
    SysRef.limitFunPanel.setVis(false, this, FUNCTION, 0);
    if (isNear) SysRef.limitFunPanel.setVis(true, this, FUNCTION, opens);
    // Comes back when exactly a day is left: with 90,000 seconds to go it waits 3,600. Without a
    // next opening there is nothing to wait for.
    if (!isNear && opens) timer.once(1000 * (left - DAY), this, this._checkOpen);
  }
}

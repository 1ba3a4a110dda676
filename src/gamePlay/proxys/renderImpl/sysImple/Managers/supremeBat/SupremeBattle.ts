/*
 * Runs the battle tab, from the trial to the final and the rest between contests. Three messages
 * feed it: the state of the contest goes to `_championData`, the player's guess to `_operate`, and
 * the stages to `_battle`. All three are kept while the tab is closed, and `afterOpen` draws from
 * them. `renderPanel` decides which parts show and starts the countdowns, `refreshPlayerInfo`
 * draws the two sides, and `refreshGuess` has the last word on the guess buttons, so it runs after
 * anything that may change them.
 */
import type { PointerInput } from '#engine';
import type { Card } from '#game';
import {
  CardCamp,
  CardTool,
  FeatureTool,
  heroOf,
  ManagerBase,
  ModelBox,
  MyLogicData,
  modelOf,
  placed,
  RDBinder,
  RDType,
  SendMsgTools,
  ServerDate,
  StrTools,
  SysRef,
  TabNav,
  Texts,
  TimerCountMode,
  TimerServer,
  UITools,
} from '#game';
import type {
  pbCampSupremeChampionStatusSync,
  pbCampSupremeOperate,
  pbFightBriefingPlayer,
  stCampSupremeBattleInfo,
  stCampSupremePlayer,
  stCampSupremeStageInfo,
} from '#netData';
import { zhenyingzhizun2UI } from '#views';
import { CampSupremeCmd } from './CampSupremeCmd';
import { CampSupremeParameter } from './CampSupremeParameter';
import { showGuessReward } from './guessReward';
import { SBRaceInfoPanel } from './SBRaceInfoPanel';
import { SupremeBatGroup } from './SupremeBatGroup';
import { SupremeBatReportTip } from './SupremeBatReportTip';
import { SupremeBatRwd } from './SupremeBatRwd';
import { SupremeCourseTpl } from './SupremeCourseTpl';
import { SupremeMyracePanel } from './SupremeMyracePanel';
import { FightStatus, RoundStatus, SupremeAsk, TEAM } from './supremeRules';

const TITLE = 1356; // &0&族&1&　第&2&轮
const IN_TRIAL = 1353; // 选拔赛期间无法调整阵容
const WHILE_GUESSING = 1354; // 竞猜期间无法调整阵容
/**
 * As a winner this is neither side, next to 0 for the left and 1 for the right.
 */
const OPEN = 2;
const SHELF = [1, 2] as const;
const GUESSED = '这一场已经猜过了';
const NOT_NOW = '现在不能竞猜';
const LAST_FINAL = '族上届至尊赛';

/** The second tab: the contest of the player's camp as it runs. */
export class SupremeBattle extends ManagerBase<zhenyingzhizun2UI> {
  private _championData: pbCampSupremeChampionStatusSync | null = null;
  private _operate: { readonly guessside: number } | null = null;
  private _battle: stCampSupremeBattleInfo | null = null;
  /** The pairing whose result the player waits for. */
  private _awaited = '';
  /** Ms before a round of the trial in which its fights play. */
  readonly trialReadyTime = 10_000;
  /**
   * Counts long waits: to the next contest, or to the last eight for those who didn't sign up.
   * `_timer2` counts down to `roundbegintime`; the two may run side by side.
   */
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');
  private readonly _timer2 = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[mm]:[ss]');

  constructor() {
    super(zhenyingzhizun2UI);
    this._timer.timerListener = this.loop.bind(this);
    this._timer2.timerListener = this.cd4Fight.bind(this);
  }

  protected override initManager(): void {
    const { BATTLE } = CampSupremeParameter;
    TabNav.addCoInfo('tabSupremeB', BATTLE, this, 'boxBattle', this.beforeOpen, SysRef.factionSuremeManager);
    this.follow({
      [CampSupremeCmd.CHAMPION_STATUS_SYNC]: this._told,
      [CampSupremeCmd.GUESS_CHANGE]: (guess) => {
        this._operate = guess;
        this.refreshGuess();
      },
      // The pairing is replaced first, as `showWinTip` reads its status from `_battle`.
      [CampSupremeCmd.CHANMPION_CHANGE]: (stages) => {
        this.updatePlayerInfo(stages);
        this.showWinTip();
      },
    });
    this.followOpen({ [CampSupremeCmd.OPERATE]: this._recall });
  }

  /** That players see now. */
  get battle(): stCampSupremeBattleInfo | null {
    return this._battle;
  }
  get Isapplication(): boolean {
    return this._championData?.isapplication ?? false;
  }
  /**
   * -1 before the first message. Camps count from 0, so 0 can't stand for unknown.
   */
  get MyCamp(): number {
    return this._championData?.camp ?? -1;
  }
  get STATGE(): number {
    return this._championData?.stage ?? CampSupremeParameter.WAIT;
  }
  get chapionOpen(): boolean {
    return this.STATGE !== CampSupremeParameter.WAIT;
  }

  private _told(state: pbCampSupremeChampionStatusSync): void {
    const before = this._championData;
    // Compared before `updateInfo` overwrites the old state. The first message counts as a change
    // too.
    const isOther = before?.isapplication !== state.isapplication || before.camp !== state.camp;
    this.updateInfo(state);
    if (isOther) SysRef.sendCall(CampSupremeCmd.APPLICATION_STATUS_CHNAGE, state);
    // Called here as well because `renderPanel` stops early while the tab is closed, yet the red
    // dots must follow the state. The notice after it lets the main window change its tab, with
    // the state already stored.
    this.refreshGuess();
    SysRef.sendCall(CampSupremeCmd.CHNAGE_VIEW, state);
  }

  updateInfo(state: pbCampSupremeChampionStatusSync): void {
    this._championData = state;
    this.renderPanel();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.renderPanel();
    // A pairing told while the tab was closed was only stored, so it is drawn now. Between
    // contests `_recall` does this once the last final has been fetched.
    if (this._battle && this.chapionOpen) this.refreshPlayerInfo(this._battle);
  }

  protected override afterClose(): void {
    super.afterClose();
    // Both counts begin again in `renderPanel` when the tab is opened.
    this._timer.stopCount();
    this._timer2.stopCount();
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    // Returns a handler rather than sending, so that the request leaves on the tap and not while
    // the table is built.
    const ask = (operate: number) => () =>
      this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate, onlyid: MyLogicData.roleOnlyId });
    this.tapped(name, {
      btnRwd: () => SupremeBatRwd.getMe().openMe(),
      btnShop: () => SysRef.shopManager.openByType(...SHELF),
      // Does nothing while the camp is unknown.
      btnGroup: () => this.MyCamp >= 0 && SupremeBatGroup.getMe().open({ camp: this.MyCamp }),
      // The answer opens the panel, through `FactionSuremeManager`. The same goes for the ranks
      // and the player's own fights.
      btnGoGuess: () => this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.GuessHistory }),
      btnLineup: () => this.lineUp(),
      btnRank: ask(SupremeAsk.Rank),
      btnMyFight: ask(SupremeAsk.MyAllFight),
      btnReplay: () => this._battle && SBRaceInfoPanel.getMe().showInfo(this._battle),
    });
  }

  /** While it runs, line-ups can't be changed at all times. */
  lineUp(): void {
    // Before the first message the round status is 0, which blocks nothing.
    const { roundstatus = 0 } = this._championData ?? {};
    if (this.STATGE === CampSupremeParameter.TRIAL) SendMsgTools.messageLocalText(IN_TRIAL);
    else if (roundstatus === RoundStatus.GUESS) SendMsgTools.messageLocalText(WHILE_GUESSING);
    else SysRef.cardFormatManager.openID(TEAM, null, { candiArr: this._ownCamp });
  }

  /** Nobody else may fight for the camp. */
  private get _ownCamp(): readonly Card[] {
    // The camp comes from the entry page, not from the synced state.
    return CardTool.getCards().filter(({ Camp }) => Camp === SysRef.supremeEntry.camp);
  }

  // --- Where it stands
  renderPanel(): void {
    const { _championData: state } = this;
    // A closed tab is skipped, as `afterOpen` calls this again.
    if (!this.isOpen || !state) return;
    const { _ui } = this;
    UITools.showViewSwitcherByName(_ui.campBox, `${state.camp}`);
    const runs = this.chapionOpen;
    _ui.boxRest.visible = !runs;
    // These are set broadly here; for a running stage `refreshRound`, called at the end, narrows
    // them to the trial or to the knockout.
    for (const part of [_ui.boxStages, _ui.boxGuessTip, _ui.boxRecord, _ui.btnGoGuess]) part.visible = runs;
    _ui.btnMyFight.visible = true;
    _ui.btnReplay.visible = false;
    // Who hasn't signed up waits for the last eight.
    const waits = !this.Isapplication && state.stage === CampSupremeParameter.TRIAL;
    _ui.boxNoEntry.visible = waits;
    // Hidden between contests as well. `_recall` shows the players again once the last final is
    // known.
    _ui.boxPlayer.visible = _ui.boxFight.visible = runs && !waits;
    // Stopped before either branch below may start it with another goal.
    this._timer.stopCount();
    if (!runs) this._rest();
    const next = SupremeCourseTpl.getCourse(CampSupremeParameter.TOP_8);
    if (waits && next) {
      const now = new ServerDate(MyLogicData.data.srvSysMS);
      // `timeStr` is counted in seconds from midnight. With 72000, which is 20:00, and a server
      // time of 19:00, the count runs for 3,600,000 ms. A time already past gives 0.
      this._timer.startCount(Math.max(0, now.startOfDay().addSeconds(next.timeStr).ms - now.ms));
    }
    this.refreshRound();
  }

  private loop(_rest: number, text: string): void {
    // One timer serves two labels, whichever of them is on view.
    if (this.isOpen) this._ui.labTime.text = this._ui.labNext.text = text;
  }

  /** Between contests: when the next one begins, and how the last one was decided. */
  private _rest(): void {
    // Cleared so that no title of a round remains; `_recall` names the last final when its answer
    // comes.
    this._ui.labTitle.text = '';
    this._ui.btnReplay.visible = false;
    this.showGuess(false);
    this._timer2.stopCount();
    this._timer.startCount(SysRef.supremeEntry.getNextContestTime());
    this.keepAsking(this._askFinal);
  }

  private _askFinal(): void {
    // Once a contest runs, a further call sends nothing.
    if (!this.chapionOpen)
      this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.BattleMap, camp: this.MyCamp });
  }

  private _recall({ camp, operate, ret, stageinfo }: pbCampSupremeOperate): void {
    // `SupremeBatGroup` asks the same for other camps, so the camp is checked. An answer that
    // arrives after the contest has begun is dropped too, or it would replace the pairing being
    // fought.
    if (ret || operate !== SupremeAsk.BattleMap || camp !== this.MyCamp || this.chapionOpen) return;
    this.updatePlayerInfo(stageinfo);
    // A camp without an earlier final keeps the title empty and the replay button hidden.
    if (!this._battle) return;
    this._ui.labTitle.text = `${CardCamp.getName2(camp)}${LAST_FINAL}`;
    this._ui.boxPlayer.visible = this._ui.btnReplay.visible = true;
  }

  refreshRound(): void {
    const { _championData: state } = this;
    // A stage without a course has no round to show, and the parts set by `renderPanel` stay as
    // they are.
    const course = state && SupremeCourseTpl.getCourse(state.stage);
    if (!this.isOpen || !course) return;
    const { _ui } = this;
    const { round, roundbegintime, roundstatus, stage } = state;
    const words = [CardCamp.getName2(this.MyCamp), course.name, StrTools.toChineseNumber(round)];
    _ui.labTitle.text = StrTools.getLocalText(TITLE, words);
    const isTrial = stage === CampSupremeParameter.TRIAL;
    // The trial offers the player's own fights and record, the later stages the guesses: these two
    // lines are always opposite.
    _ui.btnMyFight.visible = _ui.boxRecord.visible = isTrial;
    _ui.btnGoGuess.visible = _ui.boxGuessTip.visible = !isTrial;
    this.showGuess(!isTrial);
    if (!isTrial) {
      showGuessReward(stage, _ui.rwdIcon, _ui.rwdLab);
      // The list of own fights belongs to the trial, so it closes when the knockout is shown.
      SupremeMyracePanel.getMe().closeMe();
    }
    // Nobody guesses in the trial: `cd4Fight` names the time before its fights.
    if (!isTrial || roundstatus !== RoundStatus.GUESS)
      UITools.showViewSwitcherByName(_ui.lblStageTitle, ['', 'guess', 'battle', 'result'][roundstatus]);
    this._timer2.stopCount();
    // The start is given in seconds and the timer wants ms: a round that begins in 30 seconds
    // counts from 30000. One that has begun already counts from 0.
    this._timer2.startCount(Math.max(0, 1000 * (roundbegintime - MyLogicData.data.srvSysSec)));
    this.tabRound = stage;
  }

  /** The stages so far shine. */
  private set tabRound(now: number) {
    const { img1, img2, img3, img4, img5 } = this._ui;
    // At stage 2 the first three lamps shine and the last two are gray.
    for (const [stage, lamp] of [img1, img2, img3, img4, img5].entries()) lamp.gray = stage > now;
  }

  /**
   * Shows the seconds left on each tick. In the trial's first phase the last ten seconds belong to
   * the fights, so they are taken off and shown by themselves. With 25000 ms left it says ready
   * and 15; with 11000 it says ready and 1; with 10500 the remainder is below a second, so it
   * turns to battle and shows 10.
   */
  cd4Fight(rest: number): void {
    if (rest <= 0 || !this.isOpen) {
      this._timer2.stopCount();
      return;
    }
    const ready = rest - this.trialReadyTime;
    const isTrial = this.STATGE === CampSupremeParameter.TRIAL && this._championData?.roundstatus === RoundStatus.GUESS;
    const prepares = isTrial && Math.floor(ready / 1000) > 0;
    if (isTrial) UITools.showViewSwitcherByName(this._ui.lblStageTitle, prepares ? 'ready' : 'battle');
    this._ui.labCD4Fight.text = `${Math.floor((prepares ? ready : rest) / 1000)}`;
  }

  // --- Who meets whom
  /** The last pairing is the one that all see. */
  updatePlayerInfo(stages: readonly stCampSupremeStageInfo[]): void {
    // Takes the last battle of the last round of the last stage. If any of these lists is empty
    // the result is null, not an earlier battle.
    this._battle = stages.at(-1)?.roundinfo.at(-1)?.battleinfo.at(-1) ?? null;
    if (this._battle && this.isOpen) this.refreshPlayerInfo(this._battle);
  }

  refreshPlayerInfo(battle: stCampSupremeBattleInfo): void {
    const { briefing, fightstatus } = battle;
    // Without a briefing nobody is known, and the view is left alone.
    if (!briefing) return;
    const isTrial = this.STATGE === CampSupremeParameter.TRIAL;
    // Player, standing and victory are bound together, so that turning the sides round below moves
    // all three. If the player stands at the right in the message and has lost, the winner is
    // found at index 1 afterwards, not 0.
    let sides: Side[] = [
      { player: briefing.leftPlayer, standing: battle.leftplayer, wins: fightstatus === FightStatus.LEFT },
      { player: briefing.rightPlayer, standing: battle.rightplayer, wins: fightstatus === FightStatus.RIGHT },
    ];
    // In the trial the player stands at the left.
    if (isTrial && `${sides[1].player?.onlyid}` === `${MyLogicData.roleOnlyId}`) sides = sides.reverse();
    const { _ui } = this;
    // Ranks matter only before the last eight.
    for (const part of [_ui.myRank, _ui.enemyRank, _ui.myduanwei, _ui.enemyduanwei])
      part.visible = this.STATGE < CampSupremeParameter.TOP_8;
    const heads = [
      {
        box: _ui.boxLeftHeadInfo,
        bye: _ui.lblLeftBye,
        name: _ui.myname,
        level: _ui.mylevel,
        icon: _ui.myIcon,
        frame: _ui.myIconFrame,
        standing: _ui.myduanwei,
        model: _ui.modelLeft,
      },
      {
        box: _ui.boxRightHeadInfo,
        bye: _ui.lblRightBye,
        name: _ui.enemyname,
        level: _ui.enemylevel,
        icon: _ui.enemyIcon,
        frame: _ui.enemyIconFrame,
        standing: _ui.enemyduanwei,
        model: _ui.modelRight,
      },
    ];
    // An empty place shows the sign of a bye instead of the head and the model, and the rest of
    // its fields is skipped.
    for (const [i, { player, standing }] of sides.entries()) {
      const head = heads[i];
      head.box.visible = !!player;
      head.bye.visible = !player;
      head.model.visible = !!player;
      if (!player) continue;
      head.name.text = player.name;
      head.level.text = `${player.level}`;
      head.model.getComponent(ModelBox).show(modelOf({ look: player.headid }));
      FeatureTool.setPortrait(head.icon, head.frame, player.headid, player.headframeid);
      head.standing.text = `${standing?.finalrank ?? ''}`;
    }
    // -1 while nobody has won, which becomes 2 for the two teams below.
    const winner = sides.findIndex(({ wins }) => wins);
    for (const [i, team] of [_ui.teamLeft, _ui.teamRight].entries())
      team.dataSource = raceSideOf(sides[i].player, i, winner < 0 ? OPEN : winner);
    // Must come before the next two lines: it may show both buttons, and an empty place can't be
    // guessed on.
    this.refreshGuess();
    if (!sides[0].player) _ui.btnLeftGuess.visible = false;
    if (!sides[1].player) _ui.btnRightGuess.visible = false;
  }

  /** Tells how a pairing has ended whose result the player has waited for. */
  showWinTip(): void {
    const { _battle: battle } = this;
    if (!battle || !this.isOpen || !SysRef.factionSuremeManager.isOpen) return;
    // Stage, round and index together name a pairing, so a later battle with the same index isn't
    // mistaken for it.
    const pairing = `${battle.stage} ${battle.round} ${battle.battleindex}`;
    // An open pairing is remembered, and its end is told when the same one comes back decided. One
    // that was already over when first seen gets no tip.
    if (battle.fightstatus === FightStatus.OPEN) this._awaited = pairing;
    else if (this._awaited === pairing) {
      // Forgotten at once, so the same result sent again doesn't open a second tip.
      this._awaited = '';
      SupremeBatReportTip.getMe().open({ battleinfo: [battle] });
    }
  }

  /** The player is one of the two: others guess. */
  private get _fights(): boolean {
    const { leftPlayer, rightPlayer } = this._battle?.briefing ?? {};
    return [leftPlayer, rightPlayer].some((side) => `${side?.onlyid}` === `${MyLogicData.roleOnlyId}`);
  }

  // --- Guesses
  /** True when it has told why no guess is possible. */
  guessTip(): boolean {
    const { roundstatus = 0 } = this._championData ?? {};
    // Guesses begin with the last eight, and only in the first phase of a round.
    const isTime = this.STATGE >= CampSupremeParameter.TOP_8 && roundstatus === RoundStatus.GUESS;
    // No message about a guess yet counts as not having guessed.
    if (isTime && !this._operate?.guessside) return false;
    // In the right phase the only reason left is an earlier guess.
    SendMsgTools.message(isTime ? GUESSED : NOT_NOW);
    return true;
  }

  private showGuess(shows: boolean): void {
    const { btnLeftGuess, btnRightGuess } = this._ui;
    btnLeftGuess.visible = btnRightGuess.visible = shows;
    // Both buttons are shown first and then cut down to what the guess and the fight allow.
    if (shows) this.refreshGuess();
  }

  refreshGuess(): void {
    const { _operate: guess } = this;
    // Before the server has told of a guess, neither the dots nor the buttons change.
    if (!guess) return;
    const { guessside } = guess;
    const mayGuess = this.STATGE >= CampSupremeParameter.TOP_8;
    // Due while a guess is possible, none has been made, and the player isn't one of the two.
    const isDue = mayGuess && !this._fights && guessside === 0 && this._championData?.roundstatus === RoundStatus.GUESS;
    // Set before the check for an open window, since the dot on the main window's tab must light
    // up while this one is closed.
    for (const dot of [RDType.ZHENYING_JINGCAI_LEFT, RDType.ZHENYING_JINGCAI_RIGHT]) RDBinder.invite(this, dot, isDue);
    if (!this.isOpen || !mayGuess) return;
    const { boxGuessTip, btnLeftGuess, btnRightGuess } = this._ui;
    boxGuessTip.visible = !this._fights;
    // The seals of victory and defeat stand in the same place.
    const isOpen = !this._fights && (this._battle?.fightstatus ?? FightStatus.OPEN) === FightStatus.OPEN;
    for (const [i, button] of [btnLeftGuess, btnRightGuess].entries()) {
      const isOwn = guessside === i + 1;
      // With 0 both buttons show. With 1 the left one stays, disabled and marked as the own guess,
      // and the right one goes. Once the fight is decided both are hidden.
      button.visible = isOpen && (!guessside || isOwn);
      button.disabled = isOwn;
      button.nodes.isGuess.visible = isOwn;
    }
  }
}

/**
 * One side of the pairing as it stands on the screen, which in the trial may be the other way
 * round than in the message.
 */
interface Side {
  readonly player: pbFightBriefingPlayer | null;
  readonly standing: stCampSupremePlayer | null;
  readonly wins: boolean;
}

/**
 * Turns a player into the data of a team box: place, power, formation and the heroes at their
 * positions. `side` is 0 for the left and also decides how `placed` lays the heroes out; `win` is
 * the index of the winner, or 2 while it is open. Without a player the box gets null.
 */
function raceSideOf(player: pbFightBriefingPlayer | null, side: number, win: number) {
  if (!player) return null;
  const { fightobjs, fightscore, racerank, zhenfatype } = player;
  const heroes = fightobjs.map(({ cardid, cardlev, fightpos }) => [fightpos, heroOf(cardid, cardlev)] as const);
  // A rank of 0 means none and leaves the text empty.
  const name = racerank ? StrTools.getLocalText(Texts.PLACE, [racerank]) : '';
  return { name, cp: Number(fightscore), zhenfatype, side, win, card: placed(heroes, side === 0) };
}

/*
 * Holds the arena's state and is the hub between the server and the arena's panels. Requests leave
 * through `ask` as '65.1'; answers come back as '65.2' for the state, '65.3' for an opponent and
 * '65.4' for a finished fight, and refusals reach the '65.1' handler. Each answer is stored first
 * and the panels redraw from it, so the getters derive tier, rank, tries and goals from `info`
 * instead of keeping copies. `foe` lasts from the match until the fight ends or the opponent
 * proves to be gone.
 */
import type { Duelist, LeftToday, Outcome } from '#game';
import {
  boutOf,
  canClaim,
  GamePlayTpl,
  IntroPanel,
  ItemTool,
  ManagerBase,
  neighboursOf,
  ownDuelist,
  PhaseEnd,
  RDBinder,
  RDType,
  robotDuelist,
  SendMsgTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import type { pbZhuwangFoe, pbZhuwangInfo, pbZhuwangPlayer, pbZhuwangTeam } from '#netData';
import { zhengbaUI } from '#views';
import type { Fought } from './FoughtCus';
import { ZhuwangFoePanel } from './ZhuwangFoePanel';
import { ZhuwangRankPanel } from './ZhuwangRankPanel';
import { ZhuwangRobotTpl } from './ZhuwangRobotTpl';
import type { DailyGoal } from './ZhuwangTaskBox';
import { ZhuwangTaskPanel } from './ZhuwangTaskPanel';
import { ZhuwangTaskTpl } from './ZhuwangTaskTpl';
import { ZhuwangTeamPanel } from './ZhuwangTeamPanel';
import { ZhuwangTpl } from './ZhuwangTpl';
import { ZhuwangVedioPanel } from './ZhuwangVedioPanel';
import { TRIES, ZhuwangAsk, ZhuwangRet } from './zhuwangRules';

const FUNCTION = 65548000;
const RULES = 65548000; // 1. 这里的英雄都是台上借的：星级、等级、异宝和技艺由段位定下，人人一样，与你自…
const GLIDE = 400;
const SEEK = '寻对手';
const RESTS = '季末歇台';
/**
 * Stands in until the first state arrives, so that `tier` and `goals` work without one.
 */
const nobody = { val: 0, dailyWin: 0, playtimes: 0 };

/** An arena in which all heroes are lent, and tuned alike: only who stands where decides. */
export class ZhuwangManager extends ManagerBase<zhengbaUI> {
  static override readonly FUN_ID = FUNCTION;
  info: pbZhuwangInfo | null = null;
  /** Who was found and not yet fought. */
  foe: pbZhuwangFoe | null = null;
  /** Nobody was there the last time. */
  isAlone = false;
  /** The tier whose island is in view. */
  private _shown: ZhuwangTpl | null = null;
  /**
   * Asks for the state anew; each '65.2' tells it how long to wait.
   */
  private readonly _phase = new PhaseEnd(this, () => this.ask(ZhuwangAsk.STATE));
  private readonly _season = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(zhengbaUI);
  }

  protected override initManager(): void {
    this.follow({
      '65.2': (info) => {
        // Must be stored before the calls below, which all read `info`.
        this.info = info;
        this._render();
        this.checkTip();
        this._phase.await(info.left);
      },
      '65.3': (foe) => {
        this.foe = foe;
        ZhuwangFoePanel.getMe().refresh();
      },
      '65.4': this._fought,
      // A fight whose end was lost with the connection may have taken whoever was found.
      '2.47': () => {
        // Cleared first, because `search` ends in a redraw that would show the old opponent again.
        // If the panel is closed `search` does nothing, and the empty `foe` makes the next opening
        // search.
        this.foe = null;
        ZhuwangFoePanel.getMe().search();
      },
      masterLevelChange: this.checkTip,
    });
    SendMsgTools.addOperMsgHandler('65.1', (_, code) => {
      // The season has ended while the player was choosing.
      if (code === ZhuwangRet.RESTS) ZhuwangFoePanel.getMe().closeMe();
      if (!code) return;
      // Who was shown has gone: with the season, or in a fight whose end was lost with the connection.
      if (code === ZhuwangRet.NOBODY) this.foe = null;
      // Set for every refusal, whatever its code, but the panel says so only while `foe` is null.
      // An opponent who is still held stays on show.
      this.isAlone = true;
      ZhuwangFoePanel.getMe().refresh();
    });
  }

  // --- What the state says
  get Player(): Pick<pbZhuwangInfo, 'val' | 'dailyWin' | 'playtimes'> {
    return this.info ?? nobody;
  }
  get tier(): ZhuwangTpl {
    return ZhuwangTpl.at(this.Player.val);
  }
  /** From 1; null for who hasn't fought this season. */
  get rank(): number | null {
    // The server's 0 for no rank becomes null here.
    const { rank = 0 } = this.info ?? {};
    return rank > 0 ? rank : null;
  }
  get teams(): readonly pbZhuwangTeam[] {
    return this.info?.teams ?? [];
  }
  /**
   * A text while the arena rests, null before the first state, and otherwise the tries left out of
   * all.
   */
  get leftToday(): LeftToday | null {
    if (this.info?.open === false) return '休赛中';
    return this.info && { left: this._left, all: GamePlayTpl.queryValueByID(TRIES) };
  }
  private get _left(): number {
    // Never below zero, even if more fights were counted than the table allows.
    return this.info ? Math.max(0, GamePlayTpl.queryValueByID(TRIES) - this.info.playtimes) : 0;
  }
  get goals(): readonly DailyGoal[] {
    const { dailyWin, playtimes } = this.Player;
    return TplTable.getTbl(ZhuwangTaskTpl)
      .getFlattenList()
      .map((tpl) => ({
        tpl,
        canGet: (tpl.taskType ? dailyWin : playtimes) >= tpl.taskCondition,
        hasGet: !!this.info?.got.includes(tpl.index),
      }));
  }

  ask(type: number, parm = 0): void {
    this.sendRpcNotice('65.1', { type, parm });
  }

  /** The player, with the teams that fight in their tier. */
  get own(): Duelist {
    return { ...ownDuelist(0, this.tier.rankName), power: this.powerOf(this.teams) };
  }
  powerOf(teams: readonly pbZhuwangTeam[]): number {
    // Teams beyond those the tier opens add nothing: with `teamNumber` 2, scores of 100, 200 and
    // 300 give 300.
    return teams.slice(0, this.tier.teamNumber).reduce((sum, { scoreVal }) => sum + Number(scoreVal), 0);
  }

  /** Brings the island of a tier into view. */
  listScrollToById(rankId: number): void {
    const index = ZhuwangTpl.all.findIndex((tier) => tier.rankId === rankId);
    // An unknown id gives -1 and leaves the list where it is.
    if (index >= 0) this._ui.listIsland.scrollTo(index, GLIDE);
  }

  /** Leads to the next opponent. */
  seek(): void {
    // Refuses with the server's own codes but without a request. The season is checked before the
    // tries, and a missing state counts as closed.
    if (!this.info?.open) SendMsgTools.msgByOper('65.1', ZhuwangRet.RESTS);
    else if (!this._left) SendMsgTools.msgByOper('65.1', ZhuwangRet.NO_TRY);
    else ZhuwangFoePanel.getMe().openMe();
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    const hub = neighboursOf<{ readonly csManager?: ManagerBase }>().csManager;
    if (hub) UIStage.getMe().setFriend(this, hub);
    const taps = {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnRank: () => ZhuwangRankPanel.getMe().openMe(),
      btnRecord: () => ZhuwangVedioPanel.getMe().openMe(),
      btnTask: () => ZhuwangTaskPanel.getMe().openMe(),
      btnTeam: () => this.info && ZhuwangTeamPanel.getMe().openMe(),
      btnSeek: () => this.info && this.seek(),
    };
    // The keys of `taps` must match the names of the buttons in the view.
    for (const [name, tap] of Object.entries(taps)) _ui[name as keyof typeof taps].on('click', this, tap);
    this._season.timerListener = (ms) => {
      const text = TimerServer.getDownStrBySec2(ms);
      _ui.labSeason.text = this.info?.open ? `赛季余 ${text}` : `${text}后开新季`;
      // The countdown has run out, so the season has changed and the server is asked for the new
      // state.
      if (ms <= 0) this.ask(ZhuwangAsk.STATE);
    };
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.ask(ZhuwangAsk.STATE);
    // Forgetting the shown tier makes the next `_render` scroll to the player's island again. That
    // render uses the state held from before, if there is one, and the answer to the request
    // brings another.
    this._shown = null;
    this._render();
  }

  protected override afterClose(): void {
    super.afterClose();
    // Otherwise the countdown would go on writing its label and asking for the state while the
    // panel is closed.
    this._season.stopCount();
  }

  private _scrollToOwn(): void {
    const { listIsland, listPBar } = this._ui;
    this._shown = this.tier;
    const index = ZhuwangTpl.all.indexOf(this.tier);
    listIsland.scrollTo(index);
    // Keeps up to three earlier tiers in view: index 5 scrolls to 2, index 1 to 0.
    listPBar.scrollTo(Math.max(0, index - 3));
  }

  private _render(): void {
    // A state can arrive while the panel is closed; `afterOpen` draws it later.
    if (!this.isOpen || !this.info) return;
    const { _ui, info, tier } = this;
    const tiers = ZhuwangTpl.all;
    _ui.listIsland.array = tiers.map((tpl, i) => ({ tpl, next: tiers[i + 1] }));
    _ui.listPBar.array = tiers.map((tpl, i) => ({ tpl, preTpl: tiers[i - 1], nextTpl: tiers[i + 1] }));
    _ui.labTier.text = tier.rankName;
    _ui.labPoints.text = `${info.val}分 · ${this.rank ? `第${this.rank}名` : '未上榜'}`;
    _ui.labTries.text = `今日还可上台${this._left}场`;
    _ui.btnSeek.label = info.open ? SEEK : RESTS;
    _ui.btnSeek.disabled = !info.open;
    _ui.tipTask.visible = this._hasGift;
    // `left` is in seconds and the timer takes milliseconds: 90 becomes 90000.
    this._season.startLeft(1000 * info.left);
    // Scrolls only when the tier has changed, so that a mere refresh doesn't pull the list away
    // from where the player has moved it.
    if (tier !== this._shown) this._scrollToOwn();
  }

  private get _hasGift(): boolean {
    return this.goals.some(canClaim);
  }

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(FUNCTION);
    // A fight needs an open season and a try left, while a gift below needs only the function
    // itself to be available.
    const canFight = isOpen && !!this.info?.open && this._left > 0;
    // Both dots get the same two signals: the arena's own and the one at the entrance that leads
    // to it.
    for (const dot of [FUNCTION * 1000, RDType.CS_ENTER]) {
      RDBinder.sendTip(this, dot, isOpen && this._hasGift);
      RDBinder.invite(this, dot, canFight);
    }
  }

  // --- Fights
  /** Somebody as pictures of the arena show them. */
  duelistOf({ headId, playVal, robot, szName }: pbZhuwangPlayer, power: number): Duelist {
    // A row for `robot` decides the form: robots take name and head from the table, players bring
    // their own.
    const row = ZhuwangRobotTpl.query(robot);
    const note = `${playVal}分`;
    return row
      ? robotDuelist({ name: row.name, head: row.headIcon }, power, note)
      : { name: szName, look: headId, power, note };
  }

  private _fought({ fights, first, firstPrizes, foe, newVal, oldVal, prizes, win }: Fought): void {
    const own = this.own;
    // Bouts are numbered from 1, and their powers add up to the opponent's total.
    const bouts = fights.map((fight, i) => boutOf(fight, i + 1));
    const theirs = foe
      ? this.duelistOf(
          foe,
          bouts.reduce((sum, bout) => sum + bout.theirs.power, 0),
        )
      : own;
    // `first` is the `rankId` of a tier newly reached; if no tier matches, the outcome has no
    // words for it.
    const reached = ZhuwangTpl.all.find(({ rankId }) => rankId === first);
    const outcome: Outcome = {
      win,
      mine: own,
      theirs,
      bouts,
      gains: ItemTool.srv2Client(prizes),
      // What a tier gives that was never reached before.
      presents: ItemTool.srv2Client(firstPrizes),
      record: fights.at(-1) ?? null,
      moves: [{ label: '积分', from: oldVal, to: newVal }],
      words: reached ? `初到${reached.rankName}` : '',
    };
    // The opponent is used up, so the next opening of the panel searches anew. The panel closes
    // before the fight is played out.
    this.foe = null;
    ZhuwangFoePanel.getMe().closeMe();
    SysRef.zhuwangField.fightOut(fights, outcome);
  }
}

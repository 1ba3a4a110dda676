/*
 * Holds the state of the arena while the game runs and shows it in a panel of two pages. Requests
 * leave through sendMsg for the ladder and _sendMsg for the peak; the replies land in the handlers
 * of initManager, which store them, redraw the page if the panel is open and refresh the red dots.
 * The other arena panels send through this manager and read its topdata, rank and flags. nowPage
 * is the page shown, weapon the one to open on next.
 */
import {
  BtnID,
  GameAction,
  IntroPanel,
  ItemGetPanel,
  keepTick,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  SaveDataEnum,
  SendMsgTools,
  StrTools,
  SysRef,
  Time,
  TimerServer,
  UIStage,
} from '#game';
import type {
  CenterArenaBetResult,
  CenterArenaDataRet,
  CenterArenaPeakMain,
  CenterArenaPeakStatuChange,
  CenterArenaStatuChange,
  Int64,
} from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { juezhanchongtianzhuUI } from '#views';
import type { TopPlayers } from './customizers';
import {
  CenterArenaDataErr,
  FUNCTION,
  MATCH_STATUS,
  PEAK_STATUS,
  PeakQuery,
  Query,
  ROUND_STATUS,
  TEAMS,
} from './gradeRules';
import type { GradeView } from './gradeView';
import { gradeView, nextReward } from './gradeView';
import { JuezhanTpl } from './JuezhanTpl';
import { JZJCT_match } from './JZJCT_match';
import { JZJCTChapionOpen } from './JZJCTChapionOpen';
import { JZJCTGroupPanel } from './JZJCTGroupPanel';
import { JZJCTGuessPanel } from './JZJCTGuessPanel';
import { JZJCTMatchmaking } from './JZJCTMatchmaking';
import { JZJCTMyracePanel } from './JZJCTMyracePanel';
import { JZJCTPersonalrecord } from './JZJCTPersonalrecord';
import { JZJCTRankPanel } from './JZJCTRankPanel';
import { JZJCTRcdPanel } from './JZJCTRcdPanel';
import { JZJCTRcdPanel_T } from './JZJCTRcdPanel_T';
import { JZJCTRwdPanel } from './JZJCTRwdPanel';
import { JZJCTTop3Panel } from './JZJCTTop3Panel';
import { JZJCTTopPanel } from './JZJCTTopPanel';
import { JZJCTTopPlayPanel } from './JZJCTTopPlayPanel';
import { LadderPage } from './LadderPage';
import { PeakPage } from './PeakPage';

const LADDER = 0;
const PEAK = 1;
/** In place of a grade when no first arrival is left to reward. */
const NONE_LEFT = 9999;
/** Rules of both pages. */
const RULES = [1304, 1305]; // 1. 周一开季，周六24点收季，每日23:30前可以匹配各泽对手。 2. 需要准…、1. 收季时前128名进入巅峰赛。 2. 周日9点开赛，每90分钟一轮，共七轮。…
const SHOP = [1, 5] as const;
/** The action that leads here. */
const ACTION = 184;
const DOT = 1000 * FUNCTION;
const texts = {
  noSeason: 1648, // 还没有赛季记录
  locked: 1651, // 比赛期间无法调整阵容
  resting: 1652, // 现在不是匹配时间
  noPairing: 386, // 这会儿没有你的对阵
  noBet: 1655, // 现在没有可以竞猜的比赛
  lost: 65_562_000, // 这一轮没有猜中
  won: 65_562_001, // 这一轮你猜中了
} as const;

type Peak = Pick<CenterArenaPeakMain, 'peakRound' | 'peakStatu' | 'roundStatu'>;

/** The arena of grades: a ladder in the week, and the knockout of its best. */
export class JZJCTManager extends ManagerBase<juezhanchongtianzhuUI> {
  static override readonly FUN_ID = FUNCTION;
  topdata: CenterArenaPeakMain | null = null;
  /**
   * The phase of the season as last announced; null until the first '32.18', which counts as
   * neither PEAK nor FIGHTING.
   */
  funcData: CenterArenaStatuChange | null = null;
  /** The fights of a match are playing. */
  isfighting = false;
  /** The fights of a match begin after a few seconds. */
  QuickFight = false;
  /** The grade whose first arrival is offered. */
  rwdindex = NONE_LEFT;
  nowPage = LADDER;
  /** The page to open on next. */
  weapon = LADDER;
  /**
   * Null until the first ladder reply. The getters below then answer 0 or null, and _renderLadder
   * and _search do nothing.
   */
  private _mainData: CenterArenaDataRet | null = null;
  private _dashen: TopPlayers | null = null;
  private _ladder: LadderPage | null = null;
  private _peak: PeakPage | null = null;

  constructor() {
    super(juezhanchongtianzhuUI);
  }

  protected override initManager(): void {
    // These handlers must also work with the panel closed, as the red dots and other panels depend
    // on the stored data. Those that draw therefore test isOpen themselves.
    this.follow({
      '2.47': this._renew,
      // Likes are given anew each day.
      '28.29': this._renew,
      '32.2': this._synced,
      '32.10': this._RefreshPanel,
      '32.11': (tops) => {
        this._dashen = tops;
        this.checkTips();
      },
      '32.16': ({ starttime, topthree }) => JZJCTTopPanel.getMe().showPanel(topthree, starttime),
      '32.17': this._betEnded,
      '32.18': this._phaseChanged,
      '32.19': this._peakGoesOn,
    });
    // Codes other than zero, SAVE_SUCC and MATCHING count as a failed search and close both the
    // search window and the one that follows it.
    SendMsgTools.addOperMsgHandler('32.1', (_, code) => {
      // Nobody comes, and nobody waits any more.
      if (!code || code === CenterArenaDataErr.SAVE_SUCC || code === CenterArenaDataErr.MATCHING) return;
      JZJCTMatchmaking.getMe().closeMe();
      JZJCT_match.getMe().closeMe();
    });
    GameAction.bind(ACTION, () => this.openFirstPage());
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, () => {
      SysRef.actEntranceManager.setBtnState(BtnID.JZJCT, true, this);
      // Until the peak is known the line-ups can't be changed.
      this._renew();
    });
  }

  // --- What others ask
  get funcOpen(): boolean {
    return SysRef.funcopenManager.sysAvailable(FUNCTION);
  }
  get curSeason(): number {
    return this._mainData?.seasonIndex ?? 0;
  }
  get _duanweiData(): JuezhanTpl | null {
    return JuezhanTpl.queryByID(this._mainData?.Grade ?? 0);
  }
  /** Where the player stands in the grade. */
  get standing(): GradeView | null {
    return this._mainData && gradeView(this._mainData);
  }
  /** From 1; 0 is none. */
  get rank(): number {
    return this._mainData?.Rank ?? 0;
  }

  isCanOpen(showTip: boolean): boolean {
    return SysRef.funcopenManager.panelCanOpen(FUNCTION, showTip);
  }

  /** What the red dots need. */
  reqAll(): void {
    // The three replies may come in any order: checkTips sends no dots until the top players are
    // known, and is run again when they or the ladder data arrive.
    this.sendMsg(Query.QUERY_MAIN, 0);
    this._sendMsg(PeakQuery.QUERY_DASHEN);
    this._sendMsg(PeakQuery.QUERY_MAIN);
  }

  /** What goes on now. */
  override turnToFirst(): void {
    // An open panel is left alone, so the page under the player's eyes stays the one to come back
    // to.
    if (!this.isOpen) this.weapon = this.funcData?.statu === MATCH_STATUS.PEAK ? PEAK : LADDER;
  }

  private _renew(): void {
    if (this.funcOpen) this.reqAll();
  }

  /**
   * Ladder requests travel on '32.1' with one parameter, those of the peak on '32.9' with three;
   * the two sets of query types aren't interchangeable.
   */
  sendMsg(queryType: number, parm = 0): void {
    this.sendRpcNotice('32.1', { queryType, parm });
  }

  _sendMsg(queryType: number, parm1 = 0, parm2 = 0, parm3 = 0): void {
    this.sendRpcNotice('32.9', { queryType, parm1, parm2, parm3 });
  }

  /** A fight has begun: the page that it was started from comes back. */
  setWeapon(): void {
    this.weapon = this.nowPage;
  }

  override beforeOpen(): boolean {
    // The fight is asked only if the arena may be opened, so a locked arena stops at its tip.
    return this.isCanOpen(true) && !SysRef.jzjctfight.openByCombating();
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.csManager);
    _ui.tabWeaponStore.on('select', this, this.onTabSelect);
    keepTick(_ui.cQuickFight, 'duelHurries', (on) => (this.QuickFight = on));
    RDBinder.bindRD(_ui.imgTipLevRwd, RDType.JZJCT_REWARD);
    RDBinder.bindRD(_ui.imgTipMatch, RDType.JZJCT_LIKE);
    RDBinder.bindRD(_ui.imgShenbingTips1, RDType.JZJCT_PHASE1);
    RDBinder.bindRD(_ui.imgShenbingTips2, RDType.JZJCT_PHASE2);
    this._ladder = new LadderPage(_ui);
    // The peak page gets a way to ask for fresh data without knowing this manager.
    this._peak = new PeakPage(_ui, () => this._sendMsg(PeakQuery.QUERY_MAIN));
    // The keys are the names of the buttons in the view; the loop at the end binds them by name,
    // so a key without a button there would fail when the panel is set up.
    const taps = {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES[this.nowPage]),
      btnRwdInfo: () => JZJCTRwdPanel.getMe().openMe(),
      btnChlgRcd: () => JZJCTRcdPanel.getMe().openMe(),
      btnSeasonRst: () =>
        this.curSeason ? JZJCTPersonalrecord.getMe().openMe() : SendMsgTools.messageLocalText(texts.noSeason),
      btnFmt: this._editTeams,
      buzheng: this._editTeams,
      btnFindTarget: this._search,
      btnShop: () => SysRef.shopManager.openByType(...SHOP),
      btnSeasonTop: () => JZJCTTopPlayPanel.getMe().openMe(),
      // Claims the grade that _synced has put into rwdindex.
      btnGetLevRwd: () => this.sendMsg(Query.QUERY_GRADE_REWARD, this.rwdindex),
      btnRank: () => JZJCTRankPanel.getMe().openMe(),
      btnRecord: () => JZJCTRcdPanel_T.getMe().openMe(),
      btnTop: () => JZJCTGroupPanel.getMe().openMe(),
      btnDazen: () => JZJCTTop3Panel.getMe().openMe(),
      myrace: () =>
        this.topdata?.hasFight
          ? JZJCTMyracePanel.getMe().OpenPanel(this.topdata)
          : SendMsgTools.messageLocalText(texts.noPairing),
      btnQuiz: () =>
        this.topdata?.hasBet
          ? JZJCTGuessPanel.getMe().OpenPanel(this.topdata)
          : SendMsgTools.messageLocalText(texts.noBet),
    };
    // `this` is passed along because _editTeams and _search are handed over as bare methods and
    // would lose it otherwise.
    for (const [name, tap] of Object.entries(taps)) _ui[name as keyof typeof taps].on('click', this, tap);
  }

  protected override afterOpen(): void {
    const { tabWeaponStore } = this._ui;
    // onTabSelect has to run at each opening. If the tab already has the wanted index there is no
    // change to raise 'select', so it is called directly.
    if (tabWeaponStore.selectedIndex === this.weapon) this.onTabSelect(this.weapon);
    else tabWeaponStore.selectedIndex = this.weapon;
  }

  protected override afterClose(): void {
    this._ladder?.rest();
    this._peak?.rest();
  }

  /** Shows a page and asks how it stands. */
  onTabSelect(page: number): void {
    // Setting weapon too makes the panel reopen on the page the player chose last, unless a change
    // of phase points it elsewhere.
    this.nowPage = this.weapon = page;
    const { boxLadder, boxPeak } = this._ui;
    boxLadder.visible = page === LADDER;
    boxPeak.visible = page === PEAK;
    if (page === LADDER) {
      this._renderLadder();
      this.sendMsg(Query.QUERY_MAIN, 0);
    } else {
      // What is known is drawn at once; the reply to the query below draws it again with fresh
      // data.
      if (this.topdata) this._RefreshPanel(this.topdata);
      this._sendMsg(PeakQuery.QUERY_MAIN);
    }
  }

  // --- The ladder
  private _synced(data: CenterArenaDataRet): void {
    this._mainData = data;
    // The season's times come in seconds and are passed on in milliseconds, hence the factor, as
    // in _search.
    SysRef.upcomingManager.setSeason(this.FUN_ID, 1000 * data.seasonBeginTime, 1000 * data.seasonEndTime);
    // The search starts one above the last grade claimed: after 4 it begins at 5. When nothing is
    // found, NONE_LEFT takes the place of a grade.
    const offered = nextReward(data.gradeReward + 1);
    this.rwdindex = offered?.id ?? NONE_LEFT;
    if (this.isOpen) this._renderLadder();
    this.checkTips();
  }

  private _renderLadder(): void {
    const { _mainData: data, standing } = this;
    const isFighting = this.funcData?.statu === MATCH_STATUS.FIGHTING;
    // Needs the reply and the standing derived from it; before the first reply the page stays as
    // it is.
    if (data && standing) this._ladder?.render(data, standing, JuezhanTpl.queryByID(this.rwdindex), isFighting);
  }

  private _editTeams(): void {
    // Unknown peak data counts as locked, so the line-ups open only after the first '32.10' has
    // shown that no round is being fought.
    if (this.topdata && this.topdata.roundStatu !== ROUND_STATUS.FIGHTHING) SysRef.cardFormatManager.openID(TEAMS[0]);
    else SendMsgTools.messageLocalText(texts.locked);
  }

  private _search(): void {
    const { _mainData: data } = this;
    if (!data) return;
    const { cardFormatManager } = SysRef;
    // One team without cards is enough to send the player to the line-up first; the search is
    // handed over as a callback.
    if (TEAMS.some((type) => !cardFormatManager.getCardsOfType(type).length)) {
      cardFormatManager.openID(TEAMS[0], () => this.sendFight(), null, true);
      return;
    }
    const now = Time.nowMs;
    // Both bounds are exclusive: a tap at the very millisecond of the start or the end still gets
    // the message.
    if (now > 1000 * data.seasonBeginTime && now < 1000 * data.seasonEndTime) this.sendFight();
    else SendMsgTools.messageLocalText(texts.resting);
  }

  private sendFight(): void {
    JZJCTMatchmaking.getMe().showMe(true);
  }

  private _phaseChanged(state: CenterArenaStatuChange): void {
    // Must come first: turnToFirst, the ladder page and checkTips all read the phase from
    // funcData.
    this.funcData = state;
    this.turnToFirst();
    if (this._mainData) this.sendMsg(Query.QUERY_MAIN, 0);
    // The ladder page draws differently while the phase is FIGHTING, so the current page is drawn
    // anew.
    if (this.isOpen) this.onTabSelect(this.nowPage);
    this.checkTips();
  }

  // --- The peak
  private _RefreshPanel(data: CenterArenaPeakMain): void {
    // Kept even when the panel is closed, because the group and guess panels and the line-up check
    // read it.
    this.topdata = data;
    if (this.isOpen) this._peak?.render(data);
  }

  private _peakGoesOn({ peakStatu, roundStatu }: Peak & CenterArenaPeakStatuChange): void {
    // Whoever has the panel open gets the current page redrawn and asked for; no announcement
    // covers it.
    if (this.isOpen) {
      this.onTabSelect(this.nowPage);
      return;
    }
    // With the panel closed, the next opening leads to the peak as long as it has a state other
    // than NONE.
    this.weapon = peakStatu === PEAK_STATUS.NONE ? LADDER : PEAK;
    this._sendMsg(PeakQuery.QUERY_MAIN);
    // A round in preparation is announced each time, one being fought at most once a day. The
    // check must stay last in its condition, as calling it uses up the day's turn.
    if (roundStatu === ROUND_STATUS.PREPARE) JZJCTChapionOpen.getMe().showMe(true, ACTION);
    else if (roundStatu === ROUND_STATUS.FIGHTHING && this._isFirstToday())
      JZJCTChapionOpen.getMe().showMe(false, ACTION);
  }

  /** Others keep what they have shown in the same place. */
  private _isFirstToday(): boolean {
    const known = LoginInfo.getData(SaveDataEnum.LUX_FIRST_TIP) as { showed?: boolean; time?: number } | null;
    // The start of the day divided by the length of a day, rounded down: two calls on the same day
    // get the same number.
    const time = Math.floor(Time.now.startOfDay().ms / TimerServer.oneDay);
    if (known?.showed && known.time === time) return false;
    // Written before the answer is given, so a second call on the same day gets false. Spreading
    // `known` keeps the other fields of the shared record.
    LoginInfo.changeData([{ type: SaveDataEnum.LUX_FIRST_TIP, data: { ...known, showed: true, time } }], false);
    return true;
  }

  private _betEnded({ prizes, win }: CenterArenaBetResult): void {
    // The gift panel needs both a win and prizes; anything else gets the message for a lost bet.
    if (!win || !prizes) SendMsgTools.messageLocalText(texts.lost);
    else {
      const items = [{ dwBaseId: prizes.itemid, dwCount: Number(prizes.itemcount) }];
      const tell = (): void => ItemGetPanel.getMe().showPanel(items, { desc: StrTools.getLocalText(texts.won) });
      // Handed to the battle manager instead of being called here, so the gift panel needn't open
      // over a battle.
      SysRef.combatChlgManager.afterBattle(tell);
    }
  }

  // --- Red dots
  checkTips(): boolean {
    const tops = this._dashen?.info;
    // Until the top players are known no dot is sent at all, not even the reward's, and earlier
    // dots keep their state.
    if (!tops) return false;
    // Lit once the player's grade has reached the one offered: 5 offered at grade 7 lights it,
    // while NONE_LEFT at grade 7 doesn't.
    const reward = this.funcOpen && this.rwdindex <= (this._mainData?.Grade ?? 0);
    const isPeak = this.funcData?.statu === MATCH_STATUS.PEAK;
    // Ids are compared as text, so the same id matches whatever form each side holds it in.
    const isOwn = (id: Int64): boolean => `${id}` === `${MyLogicData.roleOnlyId}`;
    // During the peak, one top player not yet liked is enough, but the player's own entry doesn't
    // count.
    const like = this.funcOpen && isPeak && tops.some(({ favored, onlyid }) => !favored && !isOwn(onlyid));
    const tip = reward || like;
    const dots = [
      [RDType.JZJCT_REWARD, reward],
      [RDType.JZJCT_PHASE1, reward],
      [RDType.JZJCT_LIKE, like],
      [RDType.JZJCT_PHASE2, like],
      [RDType.JZJCT, tip],
      [DOT, tip],
      [RDType.CS_ENTER, tip],
    ] as const;
    // Dots that are off are sent too; otherwise one lit earlier would never go out.
    for (const [dot, on] of dots) RDBinder.sendTip(this, dot, on);
    return tip;
  }
}

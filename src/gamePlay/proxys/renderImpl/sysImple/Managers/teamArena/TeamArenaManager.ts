/*
 * Keeps the state of the team arena as messages bring it, and draws the main page from it.
 * Requests go out as '31.140' with a TeamQuery; the handlers of initManager store the answers or
 * hand them to the ranking, record, hall and order panels. '31.141' fills _teamAreaInfo, which the
 * page, the red dots and myInfo read. '31.147' brings the two teams, '31.150' their fights, which
 * play in teamArenaField. Because the new standing can arrive before or after the fights, _counted
 * keeps track of which came first.
 */
import type { PointerInput } from '#engine';
import {
  BitTools,
  GameAction,
  IntroPanel,
  ItemTool,
  isWanted,
  ManagerBase,
  neighboursOf,
  ownDuelist,
  PhaseEnd,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import type {
  pbTeamRaceMemberInfo,
  pbTeamRaceNewInvitations,
  pbTeamRaceReturnMainUIData,
  pbTeamRaceReturnMatchResult,
} from '#netData';
import { zuduiUI } from '#views';
import type { TeamFight } from './FightListCus';
import { shownMember } from './shownMember';
import { TeamArenaCntTpl } from './TeamArenaCntTpl';
import { TeamArenaHallPanel } from './TeamArenaHallPanel';
import { TeamArenaLevelTpl } from './TeamArenaLevelTpl';
import { TeamArenaOrderPanel } from './TeamArenaOrderPanel';
import { TeamArenaRankPanel } from './TeamArenaRankPanel';
import { TeamArenaRecordDetailPanel } from './TeamArenaRecordDetailPanel';
import { TeamArenaRecordPanel } from './TeamArenaRecordPanel';
import { LINE_UP, MOST_FIGHTS, Phase, TeamQuery } from './teamRules';

const FUNCTION = 105;
/** A result of "31.140": somebody was asked. */
const ASKED = 6;
const RULES = 1181; // 1. 每日0点到22点可以组队，8点起登台，22点歇台。 2. 两人一队，再请一…
const SHOP = [1, 5] as const;
/** From this rank of the arena on the player is told of teams. */
const _treanRank = 100;
/** Title and caption of each phase. */
const phases = [
  [1370, 1371],
  [1372, 1373],
  [1374, 1375],
];
const neighbours = neighboursOf<{
  readonly csManager?: ManagerBase;
  readonly arenaManager?: { readonly arenaInfo: { readonly rankindex: number } | null };
  readonly partnerPanel?: ManagerBase & { showPanel(who: { readonly displayInfo: never }): void };
}>();

/** Where teams meet: each member fights one of the others. */
export class TeamArenaManager extends ManagerBase<zuduiUI> {
  static override readonly FUN_ID = FUNCTION;
  private _teamAreaInfo: pbTeamRaceReturnMainUIData | null = null;
  private _matchInfo: pbTeamRaceReturnMatchResult | null = null;
  private _bFirst = false;
  /** Somebody has been asked to come along, and hasn't answered yet. */
  private _isAsked = false;
  /** Whom the player has asked by name. */
  asked = '';
  /** As it was before the last news. */
  private _old: pbTeamRaceMemberInfo | null = null;
  /** Matches that have been counted and not seen yet; below 0 it is the other way round. */
  private _counted = 0;
  /**
   * The callback asks for the state again; each '31.141' sets how long to wait.
   */
  private readonly _phase = new PhaseEnd(this, () => this.query(TeamQuery.UI));
  private readonly _openTimer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');
  private readonly _recoTimer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(zuduiUI);
  }

  protected override initManager(): void {
    // Asks for nothing while the function is closed; the listener below asks once it opens.
    const ask = (): void => {
      if (SysRef.funcopenManager.sysAvailable(FUNCTION)) this.query(TeamQuery.UI);
    };
    this.follow({
      '2.47': () => {
        // A count left over would make _fight take the wrong standing as the earlier one.
        this._counted = 0;
        ask();
      },
      '28.29': () => {
        UIStage.getMe().closeWithFree(this);
        ask();
      },
      '31.141': (info) => {
        // What a match has brought shows after it, when the page opens again.
        const isFought = info.limitVal < (this._teamAreaInfo?.limitVal ?? 0);
        // This and the comparison above must come before _teamAreaInfo is replaced, as myInfo
        // reads from it. The first message has nothing before it and serves as its own earlier
        // standing.
        this._old = this.myInfo ?? info.myInfo;
        this._teamAreaInfo = info;
        // Fewer fights left than before means a match was counted: 3, then 2. The page isn't drawn
        // now, or it would give the result away; afterOpen draws it later.
        if (isFought) this._counted++;
        else this.refreshMainUI();
        this.checkRedDot();
        // With no fight left, lSec 3600 and downSec 600, the wait is 600 seconds; with a fight
        // left it is 3600.
        const { downSec, limitVal, lSec } = info;
        // Who has no fight left waits for the next one.
        this._phase.await(limitVal > 0 || downSec <= 0 ? lSec : Math.min(lSec, downSec));
      },
      '31.147': (match) => {
        this._matchInfo = match;
      },
      '31.150': ({ infos }) => this._fight(infos),
      '31.156': this.updateNewInvite,
      '31.207': ({ display }) => {
        const panel = neighbours.partnerPanel;
        if (display && panel && isWanted('31.140', panel)) panel.showPanel({ displayInfo: display as never });
      },
    });
    SendMsgTools.addOperMsgHandler('31.140', (_, code) => {
      // Other codes of this message leave the page as it is.
      if (code !== ASKED) return;
      this._isAsked = true;
      this.refreshMainUI();
    });
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, ask);
    GameAction.bind(GameAction.eActionID.teamArena, () => this.openFirstPage());
    this.followOpen({
      '31.142': (tops) => TeamArenaRankPanel.getMe().showTops(tops),
      '31.143': ({ rankInfo }) => {
        const panel = TeamArenaRankPanel.getMe();
        if (isWanted('31.140', panel)) panel.openPanel(rankInfo);
      },
      '31.144': (records) => TeamArenaRecordPanel.getMe().openPanel(records),
      '31.145': (detail) => TeamArenaRecordDetailPanel.getMe().openPanel(detail),
      '31.146': (hall) => {
        const panel = TeamArenaHallPanel.getMe();
        if (isWanted('31.140', panel)) panel.openPanel(hall);
      },
      '31.148': (order) => TeamArenaOrderPanel.getMe().openPanel(order),
    });
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(FUNCTION);
  }

  private _ask(): void {
    this.query(TeamQuery.UI);
  }

  query(eType: number): void {
    this.sendRpcNotice('31.140', { eType });
  }

  getTeamArenaMatchInfo(): pbTeamRaceReturnMatchResult | null {
    return this._matchInfo;
  }

  getTeamArenaLevelArrByPoint(points: number): TeamArenaLevelTpl {
    return TeamArenaLevelTpl.at(points);
  }

  get myInfo(): pbTeamRaceReturnMainUIData['myInfo'] {
    return this._teamAreaInfo?.myInfo ?? null;
  }

  // --- The page
  protected override initPanel(): void {
    const { _ui } = this;
    if (neighbours.csManager) UIStage.getMe().setFriend(this, neighbours.csManager);
    _ui.btnMyRace.on('click', this, () => {
      // This request names nobody, so an earlier name must not appear in the note; it then says
      // 对方.
      this.asked = '';
      this.query(TeamQuery.SEEK);
    });
    RDBinder.bindRD(_ui.imgTipTeamHall, RDType.TEAM_ARENA_HALL);
    // Both clocks use this: at 0 what the page shows has run out, and the server is asked for the
    // new state.
    const renew = (ms: number): void => {
      if (ms <= 0) this.query(TeamQuery.UI);
    };
    this._openTimer.timerListener = (ms, text) => {
      _ui.labTime.text = text;
      renew(ms);
    };
    this._recoTimer.timerListener = (ms, text) => {
      _ui.labRecoCnt.text = ms > 0 ? `${text}后多一场` : '';
      renew(ms);
    };
  }

  protected override afterOpen(): void {
    this._ui.imgPreviewBG.visible = false;
    this.refreshMainUI();
    // The companion grows, too.
    this.keepAsking(this._ask);
  }

  protected override afterClose(): void {
    // The clocks write to labels of the page, so they stop with it. _phase isn't touched here.
    this._openTimer.stopCount();
    this._recoTimer.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const isDone = this.tapped(target.name, {
      btnDazen: () => this.query(TeamQuery.HALL),
      btnRecord: () => this.query(TeamQuery.RECORDS),
      btnRank: () => this.query(TeamQuery.RANKS),
      btnMatch: () => {
        const order = TeamArenaOrderPanel.getMe();
        // While the order's clock runs, the match is already made, so its panel opens again
        // instead of a new match being asked for.
        if (order.getTeamArenaOrderState()) order.openMe();
        else this.query(TeamQuery.MATCH);
      },
      btnFmt: () => SysRef.cardFormatManager.openID(LINE_UP, () => this.query(TeamQuery.UI)),
      btnShop: () => SysRef.shopManager.openByType(...SHOP),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
    });
    // A tap beside the buttons hides the preview. btnRwd is left out because the box's own tap
    // opens the preview through showBox.
    if (!isDone && target.name !== 'btnRwd') this._ui.imgPreviewBG.visible = false;
  }

  refreshMainUI(): void {
    const { _teamAreaInfo: info } = this;
    // News that comes while the page is closed is only stored; afterOpen draws it.
    if (!this.isOpen || !info) return;
    const { _ui } = this;
    const { downSec, limitVal, lSec, myInfo, otherInfo, playLog, playTimes, rType } = info;
    // The server counts in seconds, the clock in milliseconds: 90 becomes 90000.
    if (lSec > 0) this._openTimer.startCount(lSec * 1000);
    if (downSec > 0 && limitVal < MOST_FIGHTS) this._recoTimer.startCount(downSec * 1000);
    else _ui.labRecoCnt.text = '';
    // rType is the index into phases; an unknown one takes the first pair of texts.
    const [title, caption] = phases[rType] ?? phases[0];
    // The team is complete but the fights haven't begun, so the caption says that only the opening
    // is awaited.
    const waits = rType === Phase.FORM && !!otherInfo;
    _ui.labRType.text = StrTools.getLocalText(title);
    _ui.labTeam.text = waits ? '同伴已到，只等开台' : StrTools.getLocalText(caption);
    _ui.labRace.visible = rType === Phase.REST;
    _ui.btnMatch.visible = _ui.boxFightCnt.visible = rType === Phase.FIGHT;
    const plays = rType !== Phase.REST && !!myInfo;
    _ui.boxMy.visible = plays;
    _ui.boxOther.visible = plays && !!otherInfo;
    _ui.btnMyRace.visible = plays && !otherInfo;
    // Must come before the two texts below. It also keeps an answered invitation from showing
    // again if the companion leaves.
    if (otherInfo || rType === Phase.REST) this._isAsked = false;
    // Without an open invitation, both labels go back to the text held in their ui.
    _ui.labSeek.text = this._isAsked ? '已邀请' : `${_ui.labSeek.ui.text}`;
    _ui.noteSeek.text = this._isAsked ? `等${this.asked || '对方'}回音。再点一次，另请一位` : `${_ui.noteSeek.ui.text}`;
    // The member's box sees only its own data, so it is told here whether there is a companion;
    // its leave button depends on that.
    if (myInfo) _ui.boxMy.dataSource = { ...myInfo, other: !!otherInfo };
    if (otherInfo) _ui.boxOther.dataSource = otherInfo;
    if (myInfo && otherInfo) {
      // A full team has no use for invitations, so the dot of the hall goes out, and during the
      // fights the tip as well.
      RDBinder.invite(this, RDType.TEAM_ARENA_HALL, false);
      if (rType === Phase.FIGHT) SysRef.funEntranceManager.openTeamArenaByTip(false);
    }
    // sort works in place, so a copy is sorted and the table keeps its order. The last row then
    // has the highest count.
    const rows = [...TplTable.getTbl(TeamArenaCntTpl).getAll()].sort((a, b) => a.cnt - b.cnt);
    // With an empty table, 1 keeps the division for the bar from being by zero.
    const most = rows.at(-1)?.cnt ?? 1;
    // playLog holds a bit for each claimed box, looked up by the box's id and not by its place in
    // the sorted list.
    _ui.listRwd.array = rows.map((tpl) => ({
      tpl,
      canGet: playTimes >= tpl.cnt,
      hasGet: BitTools.getBit(playLog, tpl.id) > 0,
    }));
    // A share: 6 fights of 10 give 0.6.
    _ui.proRwd.value = playTimes / most;
    _ui.labBoxCnt.text = `${playTimes}/${most}`;
    _ui.labFifhtCnt.text = `${limitVal}/${MOST_FIGHTS}`;
  }

  /** What a box holds. */
  showBox({ rwd }: TeamArenaCntTpl): void {
    const { imgPreviewBG, listPrivew } = this._ui;
    const items = ItemTool.splitAsItems(rwd);
    // The item itself counts as 1; the real amount goes into value.
    listPrivew.array = items.map(({ dwBaseId, dwCount }) => ({ dwBaseId, dwCount: 1, value: dwCount }));
    imgPreviewBG.visible = true;
  }

  // --- What the server tells
  checkRedDot(): void {
    const { _teamAreaInfo: info } = this;
    if (!info) return;
    // The dot lights when there is a fight to be had: the right phase and at least one left.
    let tip = info.rType === Phase.FIGHT && info.limitVal > 0;
    if (!this._bFirst && info.rType === Phase.FIGHT) {
      // Just the first state after the start gets here, and only during the fights. Ranks 1 to 100
      // count; 0, 101 or no rank at all don't.
      const rank = neighbours.arenaManager?.arenaInfo?.rankindex;
      // Who isn't ranked there has other things to learn first.
      const isGood = rank !== undefined && rank > 0 && rank <= _treanRank;
      // A well-ranked player is thus told once even with no fight left, provided the panel may
      // open.
      tip ||= isGood && SysRef.funcopenManager.panelCanOpen(FUNCTION, false);
    }
    // Set in any phase, so a first state outside the fights uses up the chance too.
    this._bFirst = true;
    // This only lights the dot. It goes out in updateNewInvite, or in refreshMainUI once the team
    // is full.
    if (info.invs > 0) RDBinder.invite(this, RDType.TEAM_ARENA_HALL, true);
    RDBinder.invite(this, RDType.TEAM_ARENA, tip);
    RDBinder.invite(this, FUNCTION * 1000, tip);
    RDBinder.invite(this, RDType.CS_ENTER, tip);
  }

  updateNewInvite(info: pbTeamRaceNewInvitations): void {
    const hall = TeamArenaHallPanel.getMe();
    // An even inv counts as seen: 4 is, 5 isn't.
    const isSeen = info.inv % 2 === 0;
    // Whoever stands in the hall sees at once who asks, and who asks no longer.
    if (hall.isOpen || (isSeen && this.isOpen)) hall.openPanel(null, info);
    // Seen news has renewed the lists above, where they are shown; tip and dot stay as they were.
    if (isSeen) return;
    const waits = info.invites.length > 0;
    // The tip appears only while the page is closed, but is taken back in either case when nobody
    // asks any longer.
    if (!waits || !this.isOpen) SysRef.funEntranceManager.openTeamArenaByTip(waits);
    RDBinder.invite(this, RDType.TEAM_ARENA_HALL, waits);
  }

  private _fight(infos: readonly TeamFight[]): void {
    // If the news came first, _counted is 1 and myInfo is already new, so _old is the earlier
    // standing. If the fights come first, _counted is 0 and myInfo is still the old one.
    const before = this._counted > 0 ? this._old : this.myInfo;
    // Fights first leads to -1, and the news that follows brings it back to 0; news first goes
    // from 1 to 0.
    this._counted--;
    // The first of the other team stands for it in the result. Without a match, a nameless duelist
    // takes the place.
    const [rival] = this._matchInfo?.rightInfos ?? [];
    const theirs = rival ? shownMember(rival) : { name: '', power: 0, look: 1 };
    SysRef.teamArenaField.playerRec(infos, { mine: ownDuelist(LINE_UP), theirs }, before);
  }
}

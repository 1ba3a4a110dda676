import { timer } from '#engine';
import {
  GameAction,
  IntroPanel,
  ManagerBase,
  MyLogicData,
  namedTier,
  neighboursOf,
  OnlineActTpl,
  RDBinder,
  RDType,
  SendMsgTools,
  ServerDate,
  StrTools,
  UIStage,
} from '#game';
import type { stCretSendSocialToGameSvr, stReturnClanBattleInfo, stReturnQueryEnterBattle } from '#netData';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { guildwar1UI } from '#views';
import { CHALLENGES, emClanbattleQueryType as Query, REFUSALS } from './battleRules';
import { CBMatchPanel } from './CBMatchPanel';
import { CBStageTpl } from './CBStageTpl';
import { sessionOf } from './sessionOf';

const RULES = 1001; // 1. 宗门战会为宗门找一个对手，同门各自挑战对方阵中的人。 2. 每场每人可以挑…
const NO_GUILD = 934; // 加入宗门后开放
/** The way here, from outside the guild. */
const WAY = 65503060;
/** Tabs. */
const CHAMPIONS = 1;
const REWARDS = 2;
/** Ms by which the server's clock may be behind. */
const LATER = 1000;

const guild = neighboursOf<{
  readonly clanManager: ManagerBase;
  readonly myClanData: { readonly ClanName: string; readonly myData: stCretSendSocialToGameSvr | null };
}>();

/** Two guilds meet three evenings a week; their stars bring both up or down the tiers. */
export class ClanBattleManager extends ManagerBase<guildwar1UI> {
  private _info: stReturnClanBattleInfo | null = null;
  /** The player is on the way to the match. */
  private _enters = false;

  constructor() {
    super(guildwar1UI);
  }

  protected override initManager(): void {
    this.follow({
      '31.47': this._told,
      '31.46': this._matched,
      funcConditionInited: this.checkTip,
      clanupdated: this.checkTip,
      '6.1': this.closeMe,
    });
    // Who has no guild finds one first.
    GameAction.bind(WAY, () => (guild.myClanData.ClanName ? this : guild.clanManager).openMe());
  }

  get foeName(): string {
    return this._info?.foeName ?? '';
  }
  get challengesLeft(): number {
    return Math.max(0, CHALLENGES - (this._info?.battleVal ?? 0));
  }

  override get whyClosed(): string {
    return guild.myClanData.ClanName ? super.whyClosed : StrTools.getLocalText(NO_GUILD);
  }

  override beforeOpen(): boolean {
    if (guild.myClanData.ClanName) return super.beforeOpen();
    SendMsgTools.messageLocalText(NO_GUILD);
    return false;
  }

  /** Looks at who holds a place of the other guild. */
  scout(tarPosVal: number): void {
    this._ask({ queryType: Query.CBQT_TAR, tarPosVal });
  }

  /** How the match stands now, or has ended. */
  lookAgain(): void {
    this._ask({ queryType: Query.CBQT_ENTER });
  }

  fight(tarPosVal: number, star: number): void {
    this._ask({ queryType: Query.CBQT_FIGHT, tarPosVal, parm: star });
  }

  /** The champion of that season; once a day. */
  like(season: number): void {
    this._ask({ queryType: Query.CBQT_LIKE, parm: season });
  }

  askRecords(recordType: number): void {
    this._ask({ queryType: Query.CBQT_RECORD, recordType });
  }

  checkTip(): void {
    const mayFight = this._isMember && this.foeName !== '' && MyLogicData.getLevel() >= this._row.reqLev;
    const isOn = mayFight && this._isHeld && this.challengesLeft > 0;
    for (const dot of [RDType.CLAN, RDType.CLAN_BATTLE]) RDBinder.invite(this, dot, isOn);
    this._awaitTurn();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, guild.clanManager);
    _ui.tabList.on('select', this, this.renderPanel);
    _ui.btnEnter.on('click', this, () => {
      this._enters = true;
      this._ask({ queryType: Query.CBQT_ENTER });
    });
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    // Before the battle nobody has earned anything yet.
    if ((this._today?.begun ?? -1) < 0) this._ui.tabList.selectedIndex = REWARDS;
    this._ask({ queryType: Query.CBQT_INFO });
    this.renderPanel();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const { nSeason = 1, ranks = [], scoreVal = 0, seasons = [] } = this._info ?? {};
    const tier = CBStageTpl.atScore(scoreVal);
    _ui.imgTier.skin = ResUrls.getMe().getFullResUrl('icon', `${tier.icon}.png`) ?? '';
    _ui.labTier.text = tier.name;
    _ui.labScore.text = `第${nSeason}季 · ${scoreVal}分`;
    _ui.labTime.text = this._row.timeDesc;
    _ui.labFoe.text = this._meeting;
    _ui.btnEnter.disabled = !this._isHeld || this._rests || !this._isMember;
    _ui.btnEnter.label = this._isMember ? `${_ui.btnEnter.ui.label}` : '明天起可出战';
    _ui.btnEnter.visible = this._isHeld;
    const tab = _ui.tabList.selectedIndex;
    const isRanking = tab === 0;
    _ui.listRank.visible = _ui.boxMy.visible = isRanking;
    _ui.listSeason.visible = tab === CHAMPIONS;
    _ui.listRwd.visible = tab === REWARDS;
    _ui.listRank.array = ranks;
    _ui.boxMy.dataSource = ranks.find(({ onlyId }) => `${onlyId}` === `${MyLogicData.roleOnlyId}`) ?? null;
    _ui.listSeason.array = seasons;
    _ui.listRwd.array = [
      namedTier('每场获胜', tier.winRwd),
      namedTier('落败或打平', tier.failRwd),
      ...CBStageTpl.all.map((row) => namedTier(`${row.name}季末`, row.seasonRwd, row === tier)),
    ];
  }

  /** Whom the guild meets tonight, or how that went. */
  private get _meeting(): string {
    const { foeName, foeStarVal, seasons = [], starVal } = this._info ?? {};
    if (!foeName && this._rests) return '今晚轮空';
    if (!foeName) {
      const champion = seasons.find(({ szClanName }) => szClanName)?.szClanName;
      return champion ? `上季魁首：${StrTools.asWritten(champion)}` : '对手尚未排定';
    }
    const name = StrTools.asWritten(foeName);
    const isOver = (this._today?.rest ?? 1) <= 0;
    return isOver ? `今晚对阵${name}，星数${starVal}比${foeStarVal}` : `今晚的对手：${name}`;
  }

  /** There is a battle tonight, whose sides are known from the morning on, and nobody is left for the guild. */
  private get _rests(): boolean {
    return !!this._info && !this._info.foeName && this._today !== null;
  }

  private get _row(): OnlineActTpl {
    return OnlineActTpl.queryById(OnlineActTpl.TYPE.jiaZuLianSai)!;
  }

  /** Who has joined today fights from the next battle on. */
  private get _isMember(): boolean {
    const { ClanName, myData } = guild.myClanData;
    const today = new ServerDate(MyLogicData.data.srvSysMS).startOfDay();
    return ClanName !== '' && Number(myData?.member?.AddinTime ?? 0) * 1000 < today.ms;
  }

  /** Ms since today's battle began, and until it ends; null when there is none. */
  private get _today(): { readonly begun: number; readonly rest: number } | null {
    const today = new ServerDate(MyLogicData.data.srvSysMS);
    const { openDay, openTime } = this._row;
    const session = openTime.map(sessionOf).find(({ weekday }) => weekday === today.weekday);
    if (!session || MyLogicData.data.openSrvDay < openDay) return null;
    const now = today.ms - today.startOfDay().ms;
    return { begun: now - 1000 * session.from, rest: 1000 * session.until - now };
  }
  private get _isHeld(): boolean {
    const { begun = -1, rest = 0 } = this._today ?? {};
    return begun >= 0 && rest > 0;
  }

  /** It begins and ends while the player looks on. */
  private _awaitTurn(): void {
    const { begun = 0, rest = 0 } = this._today ?? {};
    const left = begun < 0 ? -begun : rest;
    if (left > 0) timer.once(left + LATER, this, this._turned);
  }
  private _turned(): void {
    this.checkTip();
    if (this.isOpen) this._ask({ queryType: Query.CBQT_INFO });
  }

  private _ask(query: { queryType: number; tarPosVal?: number; recordType?: number; parm?: number }): void {
    this.sendRpcNotice('31.42', { onlyId: MyLogicData.roleOnlyId, ...query });
  }

  private _told(info: stReturnClanBattleInfo): void {
    this._info = info;
    this.checkTip();
    this.renderPanel();
  }

  /** After a battle the server tells the new stars also to who has left meanwhile. Only who wants to enter reads why they can't. */
  private _matched(match: stReturnQueryEnterBattle): void {
    const panel = CBMatchPanel.getMe();
    const enters = this._enters;
    this._enters = false;
    if (enters && match.cantType) SendMsgTools.msgByOper('31.50', REFUSALS[match.cantType]);
    else if (match.cantType && !match.tarInfos.length) panel.closeMe();
    else if (enters || panel.isOpen) panel.showMatchInfo(match);
  }
}

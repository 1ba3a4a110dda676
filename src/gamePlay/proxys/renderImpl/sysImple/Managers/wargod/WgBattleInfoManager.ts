import type { PointerInput } from '#engine';
import type { Reply, WGFFight } from '#game';
import {
  CoinType,
  GamePlayTpl,
  IntroPanel,
  ItemGetPanel,
  isWanted,
  ManagerBase,
  MyLogicData,
  pbWGFFightInfoCus,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
  WealthType,
} from '#game';
import type {
  pbSyncWGFPeriodInfo,
  pbWGFBetFightInfo,
  pbWGFBetInfo,
  pbWGFFieldPeriodInfo,
  pbWGFQueryBet,
  pbWGFSyncPlayerData,
} from '#netData';
import { wushentanzhuUI } from '#views';
import type { BetEntry } from './BetInfoBox';
import { recordsOf, resultOf } from './pairing';
import { BEGINS, BETTING, LINE_UP, MOST_FIGHTS, ODDS, SEASON, Stage, SubPeriod, WHOLE } from './tournamentRules';
import { WargodBattleGroupTpl } from './WargodBattleGroupTpl';
import { WargodBattleStageTpl } from './WargodBattleStageTpl';
import { WbBetInfoTip } from './WbBetInfoTip';
import { WbBetOpenPanel } from './WbBetOpenPanel';
import { WgBattleBetTip } from './WgBattleBetTip';
import { WgBattleGroupTip } from './WgBattleGroupTip';
import { WgBattleRecsTip } from './WgBattleRecsTip';
import { WgBattleRecTip } from './WgBattleRecTip';
import { WgBattleRwdTip } from './WgBattleRwdTip';
import { WgBattleVsTip } from './WgBattleVsTip';

const FIGHTS_IN = '距开战';
const BETS_END = '竞猜截止';
const LADDER = 87;
const RULES = 1133; // 1. 武神会汇聚各泽强者，历经选拔、小组赛、淘汰赛和决赛。 2. 比赛由系统自动…
const texts = {
  season: 384, // 本届时间：
  over: Texts.OVER,
  drawn: 1446, // 选拔赛还没打完，先看看战报
  notYet: 1447, // 比赛尚未开始
  noFight: 1448, // 暂无对战记录
  doing: 1449, // 进行中
  round: 791, // 第&0&轮
  left: 1443, // [hh]:[mm]:[ss]
};
const PHASES = [1340, 1432, 1442, 1352, 1437]; // 选拔赛、小组淘汰、晋级赛、至尊赛、至尊决战
const GROUPS = [1439, 1440, 1441]; // 天榜、地榜、人榜
/** The function whose entry stands among those that last for a while. */
const DAY_TEXT = '[mo]月[dd]日[hh]点';
const OPEN = 2;

/** The tournament of all servers for the war god: where it stands, who meets whom, and what players bet on. */
export class WgBattleInfoManager extends ManagerBase<wushentanzhuUI> {
  /** The battlefield group that the player fights in. */
  private _own = 0;
  private _beginTime = 0;
  private _ver = 0;
  private _period = 0;
  private readonly _stageInfo = new Map<number, pbWGFFieldPeriodInfo>();
  private _fightInfo: readonly WGFFight[] = [];
  private _betInfo: readonly BetEntry[] = [];
  private readonly _simpleCache = new Map<number, pbWGFBetFightInfo>();
  /** The next answer about the player's fights is for their list. */
  private _recs = false;
  /** When the round began of which all were told. */
  private _noticed = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');
  private _timer2: TimerServer | null = null;

  constructor() {
    super(wushentanzhuUI);
  }

  protected override initManager(): void {
    this.follow({
      '31.105': this._staged,
      '31.107': ({ belongtype, versusInfos }) => {
        this._belong(belongtype);
        this._fightInfo = new pbWGFFightInfoCus().customizeBody({ fightinfos: versusInfos }).fightinfos;
        for (const info of this._fightInfo) this.setSimple({ fightid: info.fightid, winside: -1, info });
      },
      '31.108': this._betPlaced,
      '31.110': this._betsTold,
      '31.111': this._fightsTold,
    });
  }

  // --- What others ask
  get period(): number {
    return this._period;
  }
  /** What a won bet pays, in ten-thousandths. */
  get succScale(): number {
    return GamePlayTpl.queryValueByID(ODDS);
  }
  getRoundInfo(belongtype: number): pbWGFFieldPeriodInfo | null {
    return this._stageInfo.get(belongtype) ?? null;
  }
  getPeriodText(period: number): string {
    return StrTools.getLocalText(PHASES[phaseOf(period)]);
  }
  getRound2(round: number): string {
    return StrTools.getLocalText(texts.round, [round]);
  }
  getGroupName(type: number): string {
    return TplTable.getTbl(WargodBattleGroupTpl).getFirstTplInfo({ type })?.name ?? '';
  }
  betOn(fightid: number): pbWGFBetInfo | null {
    return this._betInfo.find(({ info }) => info.fightid === fightid)?.info ?? null;
  }
  /** Whether the player has bet on as many fights of its round as anybody may. */
  hasBetEnough({ period, roundindex }: WGFFight): boolean {
    const placed = this._betInfo.filter(({ info }) => info.period === period && info.round === roundindex);
    return placed.length >= GamePlayTpl.queryValueByID(MOST_FIGHTS);
  }

  /** Keeps what lists of bets show of a fight. */
  setSimple({ fightid, info, winside }: { fightid: number; winside: number; info: WGFFight }): void {
    const [left, right] = info.playerinfos;
    this._simpleCache.set(fightid, {
      fightid,
      winside: winside < 0 ? OPEN : winside,
      recordid: [],
      attackerheadid: left?.headid ?? 0,
      attackerheadframeid: left?.headframeid ?? 0,
      attackername: left?.playername ?? '',
      enemyheadid: right?.headid ?? 0,
      enemyheadframeid: right?.headframeid ?? 0,
      enemyname: right?.playername ?? '',
    });
  }

  // --- The page
  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(LADDER, true);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._timer2 = new TimerServer(TimerCountMode.COUNT_DOWN, true, StrTools.getLocalText(texts.left));
    this._timer.timerListener = (_, text) => {
      _ui.labTime.text = text;
    };
    this._timer2.timerListener = (_, text) => {
      _ui.labTime2.text = text;
    };
    _ui.tabWb.selectedIndex = this._own;
    _ui.tabWb.on('select', this, this.onWbSelect);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.renderPanel();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
    this._timer2?.stopCount();
  }

  /** Schedule and rewards are at first those of the player's own group. */
  private _belong(group: number): void {
    if (group === this._own) return;
    this._own = group;
    if (this.uiLoader?.view) this._ui.tabWb.selectedIndex = group;
  }

  private get _group(): number {
    return Math.max(0, this._ui.tabWb.selectedIndex);
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { _beginTime: begin, _period: period, _ui } = this;
    const phase = phaseOf(period);
    for (const i of [0, 1, 2, 3, 4] as const) {
      _ui[`phase${i}`].text = StrTools.getLocalText(PHASES[i]);
      _ui[`lamp${i}`].gray = i !== phase;
      _ui[`phase${i}`].alpha = i === phase ? 1 : 0.7;
    }
    const rest = begin + GamePlayTpl.queryValueByID(BEGINS[phase]) - MyLogicData.data.srvSysSec;
    this.onWbSelect(this._group);
    this._timer.stopCount();
    if (isFought(period)) _ui.labTime.text = StrTools.getLocalText(texts.doing);
    else if (rest > 0) this._timer.startCount(1000 * rest);
    else _ui.labTime.text = StrTools.getLocalText(texts.over);
    const row = TplTable.getTbl(WargodBattleStageTpl).getTplInfo(phase + 1);
    _ui.labRound.text = row?.name ?? '';
    _ui.htmlDesc.innerHTML = StrTools.formatHTML(row?.desc ?? '');
    const day = (second: number): string => TimerServer.formatByMiniSec(DAY_TEXT, 1000 * second);
    _ui.labSeasonTime.text = `${StrTools.getLocalText(texts.season)}${day(begin)}-${day(begin + SEASON)}`;
  }

  /** Where a battlefield group stands in its round. */
  onWbSelect(index: number): void {
    const { _timer2, _ui } = this;
    const group = Math.max(0, index);
    _ui.labGroup.text = StrTools.getLocalText(GROUPS[group]);
    _ui.labTime2.text = _ui.labGrade.text = '';
    _timer2?.stopCount();
    const info = this.getRoundInfo(group);
    if (!info) return;
    if (info.roundindex) _ui.labGrade.text = this.getRound2(info.roundindex);
    const rest = GamePlayTpl.queryValueByID(BETTING) + info.roundstarttime - MyLogicData.data.srvSysSec;
    _ui.labBetting.visible = rest > 0;
    // In the selection nobody bets.
    _ui.labBetting.text = this._period < Stage.GROUPS ? FIGHTS_IN : BETS_END;
    if (rest > 0) _timer2?.startCount(1000 * rest);
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    const group = this._group;
    this.tapped(name, {
      btnDazen: () => this._askOwn(),
      btnRecord: () => this._askFights(),
      btnTop: () => WgBattleGroupTip.getMe().open({ group, period: this._period }),
      btnRank: () => WgBattleRwdTip.getMe().open({ bType: group }),
      btnBets: () => WbBetInfoTip.getMe().open(this._bets),
      btnFmt: () => SysRef.cardFormatManager.openID(LINE_UP),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
    });
  }

  private _askFights(): void {
    this._recs = true;
    this.sendRpcNotice('31.111', { playerOnlyId: MyLogicData.roleOnlyId });
  }

  private _askOwn(): void {
    this._recs = false;
    if (this._period >= Stage.GROUPS) this.sendRpcNotice('31.111', { playerOnlyId: MyLogicData.roleOnlyId });
    else SendMsgTools.messageLocalText(this._period === Stage.SELECTION ? texts.drawn : texts.notYet);
  }

  // --- The server
  private _staged({ period, seasonstarttime, seasonver, singlefieldinfo }: pbSyncWGFPeriodInfo): void {
    this._beginTime = seasonstarttime;
    if (this._ver !== seasonver) this._simpleCache.clear();
    this._ver = seasonver;
    this._period = period;
    for (const info of singlefieldinfo) this._stageInfo.set(info.belongtype, info);
    this.checkTime();
    this.renderPanel();
    if (WgBattleRecsTip.getMe().isOpen) this._askFights();
  }

  checkTime(): void {
    const { _period: period } = this;
    const isNear = period > Stage.NONE && period < Stage.SELECTION;
    const isOn = isNear || (period >= Stage.SELECTION && period < Stage.OVER);
    const ends = isNear ? this._beginTime + GamePlayTpl.queryValueByID(BEGINS[0]) : 0;
    SysRef.limitFunPanel.setVis(false, this, LADDER, 0);
    if (isOn) SysRef.limitFunPanel.setVis(true, this, LADDER, ends);
    const { roundstarttime = 0, subperiod } = this.getRoundInfo(0) ?? {};
    // Once a round is enough.
    if (period < Stage.GROUPS || subperiod !== SubPeriod.BET || this._noticed === roundstarttime) return;
    this._noticed = roundstarttime;
    if (SysRef.funcopenManager.sysAvailable(LADDER) && !SysRef.combatInfoManager.isOpen)
      WbBetOpenPanel.getMe().announce();
  }

  private _betsTold({ betinfos, simpleinfos }: pbWGFSyncPlayerData): void {
    const open = this._betInfo.filter(({ simple }) => simple.winside === OPEN).map(({ info }) => info.fightid);
    for (const simple of simpleinfos) this._simpleCache.set(simple.fightid, simple);
    this._betInfo = betinfos.flatMap((info) => this._entryOf(info));
    WbBetInfoTip.getMe().renew(this._bets);
    this._tellOutcome(
      this._betInfo.filter(({ info, simple }) => open.includes(info.fightid) && simple.winside !== OPEN),
    );
  }

  /** Of bets that were open until now: the coins have come by themselves. */
  private _tellOutcome(decided: readonly BetEntry[]): void {
    const right = decided.filter(({ info, simple }) => simple.winside === info.betside);
    const dwCount = right.reduce((sum, { info }) => sum + Math.floor((info.betnum * this.succScale) / WHOLE), 0);
    const items = [{ dwBaseId: CoinType.getCoinItem(WealthType.KR_RANK), dwCount }];
    const tell = (): void => ItemGetPanel.getMe().showPanel(items, { desc: '武神会里你押中了' });
    if (dwCount) SysRef.combatChlgManager.afterBattle(tell);
    else if (decided.length) SendMsgTools.message('武神会里这一轮没押中');
  }

  /** The latest first. */
  private get _bets() {
    return { arr: this._betInfo.toReversed() };
  }

  private _entryOf(info: pbWGFBetInfo): BetEntry[] {
    const simple = this._simpleCache.get(info.fightid);
    const fightinfo = this._fightInfo.find(({ fightid }) => fightid === info.fightid);
    const [p1, p2] = fightinfo?.playerinfos ?? [];
    return simple ? [{ info, simple, fightinfo, p1, p2 }] : [];
  }

  private _betPlaced({ errcode, newbetinfo }: pbWGFQueryBet): void {
    SendMsgTools.msgByOper('31.108', errcode);
    if (errcode || !newbetinfo) return;
    WgBattleVsTip.getMe().closeMe();
    WgBattleBetTip.getMe().closeMe();
    this._betInfo = [...this._betInfo, ...this._entryOf(newbetinfo)];
  }

  private _fightsTold(body: Reply<'31.111'>): void {
    // Who meets is only known once it is drawn.
    const drawn = body.fightinfos.filter(({ playerinfos }) => playerinfos.length);
    if (this._recs) {
      const list = WgBattleRecsTip.getMe();
      const fightinfos = drawn.filter(({ sectioninfos }) => sectioninfos.length);
      if (list.isOpen) list.renew({ ...body, fightinfos });
      else if (isWanted('31.111', list)) list.open({ ...body, fightinfos });
    } else if (drawn.length) this._openOwn(drawn[0]);
    else SendMsgTools.messageLocalText(texts.noFight);
  }

  /** The player's latest fight: its games, or who will meet. */
  private _openOwn(info: WGFFight): void {
    const [p1, p2] = info.playerinfos;
    const fightids = recordsOf(info);
    const games = WgBattleRecTip.getMe();
    const pairing = WgBattleVsTip.getMe();
    if (!isWanted('31.111', fightids.length ? games : pairing)) return;
    if (fightids.length) games.open({ p1, p2, fightids, info });
    else pairing.open({ p1, p2, info, winside: resultOf(info) });
  }
}

/** Fights are on. */
const isFought = (period: number): boolean => period >= Stage.SELECTION && period % 2 === 1;

/** Of the five phases of the table, each of which ends with its fights. */
const phaseOf = (period: number): number => Math.min(4, Math.max(0, Math.ceil((period - 3) / 2)));

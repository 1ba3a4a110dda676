/*
 * Holds the bets on the last fight and the current one, and paints whichever is in force. Server
 * messages fill _bets, _popularity and the coins; _draw then reads them through _shown and _fight,
 * from which the sides, the opponents and the bar are derived. Opening is refused until a bet
 * record has come, and it claims the coins of a new round. Messages may arrive while the panel is
 * closed, so state is stored first and painted on opening.
 */
import type { RaceSide } from '#game';
import {
  BettingPanel,
  ItemGetPanel,
  isDecided,
  isWanted,
  MyLogicData,
  PeriodType,
  QuizPanel,
  SendMsgTools,
  SysRef,
  TimerCountMode,
  TimerServer,
} from '#game';
import type {
  pbCLPopularity,
  pbClBetInfo,
  pbClFightInfo,
  pbClFightRet,
  pbClMyAllBetInfo,
  pbClQueryBet,
  pbClUpdateBetInfo,
} from '#netData';
import { guanjunsai1UI } from '#views';
import { BET_COIN, UpdateType } from './championshipRules';
import { gainOf } from './QuizRecordBox';
import { QuizRecordPanel } from './QuizRecordPanel';
import { roundsText, sidesOf, watch } from './raceSides';

const CLOSED = 299; // 现在不是竞猜时间
const CLAIMED = 65502061; // 本轮竞猜，先送你&0&论剑点
const BETTING = 1;
const CLAIM = '16.55';

/** The fight of a round on which all players bet. */
export class ChapionQuizPanel extends BettingPanel<guanjunsai1UI> {
  /** The fight before, and the one that is on. */
  private _bets: Readonly<Record<number, pbClBetInfo | undefined>> = {};
  /**
   * Follows the latest 16.58 message, and beforeOpen refuses to open without it.
   */
  private _hasInfo = false;
  /** Coins for it are still to be claimed. */
  private _newFight = true;
  private _popularity: pbCLPopularity | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(guanjunsai1UI);
  }

  protected override initManager(): void {
    this.follow({
      '16.45': (popularity) => {
        this._popularity = popularity;
        this.refreshPop(Number(popularity.attackersideval), Number(popularity.enemysideval));
      },
      '16.49': this.closeMe,
      '16.56': this._answered,
      '16.57': this._listed,
      '16.58': this.refreshSomeoneInfo,
      '16.60': ({ curbetcoin }) => {
        this.coinNum = curbetcoin;
      },
    });
    SendMsgTools.addOperMsgHandler(CLAIM, (_, code, { nParam1 }) => {
      // A failed claim leaves _newFight set, so the next opening asks again.
      if (code) return;
      this._newFight = false;
      const coins = Number(nParam1);
      // The reply carries the new total, not the gain: with 300 held and 500 returned, the message
      // says 200. The comparison has to come before coinNum is overwritten.
      if (coins > this._coinNum) SendMsgTools.messageLocalText(CLAIMED, [coins - this._coinNum]);
      this.coinNum = coins;
    });
  }

  /** Another round has begun. */
  set newFight(isNew: boolean) {
    this._newFight = isNew;
    this.refreshPanel();
  }

  /** Results of fights. */
  refreshLastInfo(results: readonly pbClFightRet[]): void {
    for (const bet of [this._bets[UpdateType.LAST], this._bets[UpdateType.UPDATE]].filter((bet) => !!bet)) {
      const { fightinfo } = bet;
      // Ids are compared as text, so equal ones match whatever form the 64-bit values have.
      const result = results.find(({ fightid }) => `${fightid}` === `${fightinfo?.fightid}`);
      if (!fightinfo || !result) continue;
      // Both slots can hold the same bet object. The first pass then writes the winner, the second
      // finds it decided, and the outcome is told once.
      const wasOpen = !isDecided(fightinfo.winside);
      Object.assign(fightinfo, { winside: result.winside, roundnum: result.roundnum });
      if (wasOpen && isDecided(result.winside)) this._tellOutcome(bet);
    }
    this._draw();
  }

  /** The coins have come by themselves. */
  private _tellOutcome({ betinfo, fightinfo }: pbClBetInfo): void {
    if (!betinfo?.betnum) return;
    const items = [{ dwBaseId: BET_COIN, dwCount: gainOf(betinfo.betnum) }];
    const tell = (): void => ItemGetPanel.getMe().showPanel(items, { desc: '夺魁赛里你押中了' });
    // A win waits until a running battle is over, while a loss is told at once.
    if (betinfo.betside === fightinfo?.winside) SysRef.combatChlgManager.afterBattle(tell);
    else SendMsgTools.message('夺魁赛里这一轮没押中');
  }

  refreshPanel(): void {
    // Without the current bet, _shown falls back to the last one until the new round sends its
    // own.
    if (this._newFight) this._bets = { [UpdateType.LAST]: this._bets[UpdateType.LAST] };
    this._draw();
  }

  refreshSomeoneInfo({ betinfo, curbetcoin, updatetype }: pbClUpdateBetInfo): void {
    QuizPanel.getMe().closeMe();
    const bet = betinfo ?? undefined;
    // Once there is a last fight, an update goes into both slots: with A as last, an update C
    // leaves C in both. When a new round drops the current slot, the last one thus already holds
    // the fight just finished.
    const replacesLast = updatetype === UpdateType.UPDATE && !!this._bets[UpdateType.LAST];
    this._bets = { ...this._bets, [updatetype]: bet, ...(replacesLast && { [UpdateType.LAST]: bet }) };
    // Must be set before openMe, since beforeOpen reads it.
    this._hasInfo = !!bet;
    this.coinNum = curbetcoin;
    if (SysRef.chapionShipManager.isOpen && isWanted('16.58', this)) this.openMe();
    this._draw();
  }

  override beforeOpen(): boolean {
    if (!this._hasInfo) SendMsgTools.messageLocalText(CLOSED);
    return this._hasInfo && super.beforeOpen();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._timer.timerListener = (_, text) => {
      if (this.isOpen) this._ui.labTime.text = text;
    };
  }

  protected override afterOpen(): void {
    // Asked for at each opening until a successful reply clears the flag.
    if (this._newFight) this.sendRpcNotice(CLAIM);
    this._draw();
    // Cleared after the first drawing, so the bar takes its place at once then and glides on later
    // changes.
    this._first = false;
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
  }

  protected get leftInfo(): RaceSide | null {
    return this._fight && sidesOf(this._fight)[0];
  }
  protected get rightInfo(): RaceSide | null {
    return this._fight && sidesOf(this._fight)[1];
  }
  protected get opponents() {
    return [this._fight?.left?.onlyid, this._fight?.right?.onlyid];
  }
  protected get takesBets(): boolean {
    return SysRef.chapionShipManager.data?.roundperiod === BETTING;
  }

  protected fightReq(type: number): void {
    watch(this._fight, type);
  }

  protected reqRecord(): void {
    this.sendRpcNotice('16.57');
  }

  private get _shown(): pbClBetInfo | null {
    return this._bets[UpdateType.UPDATE] ?? this._bets[UpdateType.LAST] ?? null;
  }
  private get _fight(): pbClFightInfo | null {
    return this._shown?.fightinfo ?? null;
  }

  private _answered({ curbetcoin, errcode }: pbClQueryBet): void {
    SendMsgTools.msgByOper('16.56', errcode);
    this.coinNum = curbetcoin;
  }

  private _listed(bets: pbClMyAllBetInfo): void {
    this.coinNum = bets.curbetcoin;
    const panel = QuizRecordPanel.getMe();
    if (isWanted('16.57', panel)) panel.openPanel(bets);
  }

  private _draw(): void {
    const { _fight: fight } = this;
    // Many callers are message handlers that don't know whether the panel is open; afterOpen draws
    // what they stored.
    if (!this.isOpen || !fight) return;
    const { _ui } = this;
    const { data } = SysRef.chapionShipManager;
    _ui.boxLeft.dataSource = this.leftInfo;
    _ui.boxRight.dataSource = this.rightInfo;
    _ui.imgRound.text = PeriodType.getRacePeriod(fight.period);
    // A round of 0 is passed on as 1.
    _ui.imgGrade.text = PeriodType.getRoundPeriod(fight.round + 1);
    _ui.labRoundPeriod.text = PeriodType.getRoundPeriodDesc(data?.roundperiod ?? -1);
    _ui.labRound.text = roundsText(fight);
    _ui.labbg.visible = _ui.labRound.text !== '';
    _ui.btnLook.gray = _ui.btnData.gray = !isDecided(fight.winside);
    const { betnum = 0, betside = 0 } = this._shown?.betinfo ?? {};
    // The side defaults to 0, which also means left, so a bet of 0 coins is passed as null to
    // leave both buttons unbacked.
    this.renderBets(betnum ? betside : null, `已押${betnum}`);
    const { attackersideval = 0, enemysideval = 0, fightid = 0 } = this._popularity ?? {};
    // The stored popularity may belong to another fight. It then counts as 0 to 0, which splits
    // the bar in half.
    const isIts = `${fightid}` === `${fight.fightid}`;
    this.refreshPop(isIts ? Number(attackersideval) : 0, isIts ? Number(enemysideval) : 0);
    // Both times are in seconds and the timer takes milliseconds: 1000 against a server clock of
    // 940 gives 60000. A moment already past gives 0 instead of a negative count.
    if (data) this._timer.startCount(Math.max(0, data.nextroundperiodtime - MyLogicData.data.srvSysSec) * 1000);
  }
}

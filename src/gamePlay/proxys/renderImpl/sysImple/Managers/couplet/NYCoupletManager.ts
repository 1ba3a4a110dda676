/*
 * Runs the panel of the couplet event: a tap sends an answer or asks for the next couplet by
 * "28.152", and the reply to that brings only a message. What is drawn comes from the state of
 * "28.153", which is kept in `_state` even while the panel is closed, counted for the ranking, and
 * drawn at once if the panel is open. Until the first state arrives, no options are drawn and no
 * dot is lit.
 */
import type { PointerInput } from '#engine';
import type { RmbTpl } from '#game';
import {
  ActivityImpl,
  ActivityType,
  CardTableGift,
  CoinIcon,
  GameAction,
  GamePlayTpl,
  IntroPanel,
  MyLogicData,
  packsLeft,
  packsOf,
  QueryTools,
  RDBinder,
  ResGetTools,
  RestTime,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { stDuiWangZhiWangOperate, stDuiWangZhiWangSync, stQueryRank_Ret } from '#netData';
import { huodongzi24UI } from '#views';
import { NYCoupletTpl } from './NYCoupletTpl';

const TAB = 111;
/** Leads whoever wants ink. */
const WAY = 67406001;
/**
 * The same number as `RdType` of `NYCoupletAct`.
 */
const DOT = 390;
/** The setting that names what an answer takes. */
const INK = 731; // 新岁对联答题用的道具
const RULES = 1204; // 1. 门上的春联缺一句，从下面选出来，答对有红笺。 2. 每2小时有一次免费作答…
const FREE = 50; // 本次免费
const RIGHT = 51; // 回答正确，奖励已发放
const NEXT = 52; // 已换下一题
const PACKS = 53; // 对联礼包
const FIRST_LETTER = 65;
const SHINE = '1067';
const RANKING = { rankType: 35, rankRes: 'tx_xhyl', sTypeDesc: '', rankRwdIntro: '' };
const PARTS = ['labLeft', 'labRight', 'labHorizontal'] as const;

/** A couplet at a New Year's door lacks a line, which the player finds among several. */
export class NYCoupletManager extends ActivityImpl<huodongzi24UI> {
  static readonly DUILIAN = 0;
  static readonly REFRESH = 1;
  private _ranks: ReturnType<typeof SysRef.rankHall.ranksOf> | null = null;
  private _state: stDuiWangZhiWangSync | null = null;
  private readonly _free = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');
  private _end: RestTime | null = null;

  constructor() {
    super(ActivityType.NYCOUPLET, TAB, SysRef.nyCoupletAct, huodongzi24UI);
  }

  /** Answers with an option, or asks for the next couplet. */
  static sendNyCoupletRpcNotice(optype: number, type = 0): void {
    // `type` is the row's `index` here, not the type of a couplet, and it is dropped when the next
    // couplet is asked for.
    SysRef.sendRpcNotice('28.152', optype === NYCoupletManager.DUILIAN ? { optype, index: type } : { optype });
  }

  protected override initManager(): void {
    super.initManager();
    GameAction.bind(
      WAY,
      () => SysRef.nyCoupletAct.open(),
      () => SysRef.nyCoupletAct.whyClosed,
    );
    this.follow({ '28.152': this._answered, '28.153': this._told, rankinfoChanged: this.renderCoupletRank });
    this.followOpen({ itemCmdUpdateBagItem: this.refreshCostCnt, rechargechanged: () => this._openPacks(true) });
  }

  /** The hall of rankings may be made after this one. */
  get ranks() {
    this._ranks ??= SysRef.rankHall.ranksOf(RANKING);
    return this._ranks;
  }

  // --- What the server tells
  private _answered({ errcode, optype }: stDuiWangZhiWangOperate): void {
    SendMsgTools.msgByOper('28.152', errcode);
    // The local text is for success alone. The couplet itself stays as it is until "28.153" brings
    // the new state.
    if (errcode === 0) SendMsgTools.messageLocalText(optype === NYCoupletManager.DUILIAN ? RIGHT : NEXT);
  }

  private _told(state: stDuiWangZhiWangSync): void {
    // Kept first, because the panel and the dot both read `_state`.
    this._state = state;
    this.ranks.count(state.times, this.isOpen);
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  renderCoupletRank(ranking: stQueryRank_Ret): void {
    this.ranks.updateRank(ranking);
  }

  // --- Its panel
  protected override initPanel(): void {
    super.initPanel();
    this._ui.boxCost.getComponent(CoinIcon).itemID = this._ink;
    ResGetTools.playSkEffect(this._ui.boxShine, SHINE, 'texiao', true);
    // Once the countdown is at 0, the label says that the answer is free, without waiting for the
    // server.
    this._free.timerListener = (rest, text) => {
      this._ui.labFree.text = rest > 0 ? text : StrTools.getLocalText(FREE);
    };
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.sendRpcNotice('16.1', { _type: RANKING.rankType });
  }

  protected override afterClose(): void {
    this._free.stopCount();
    this._end?.stop();
  }

  protected override renderPanel(): void {
    this.updataCouplet();
    this.refreshFreeTime();
    this.refreshCostCnt();
    this._ui.labTimes.text = `${this._state?.times ?? 0}`;
  }

  /** How long the event still runs. */
  protected override renderAD(): void {
    this._end ??= new RestTime(StrTools.getLocalText(Texts.OVER));
    this._end.show(this._ui.labTickAct, this.restTime);
  }

  updataCouplet(): void {
    const { _state: info } = this;
    const options = info ? NYCoupletTpl.queryByType(info.type) : [];
    // Without a state or options the panel keeps what it shows.
    if (!info || !options.length) return;
    const right = options.find(({ correct }) => correct)?.desc ?? '';
    // The first option's row holds the parts that hang already. An empty part is the gap: it stays
    // empty while the couplet is open and takes the right option's text once `finish` is set.
    for (const part of PARTS) this._ui[part].text = options[0][part] || (info.finish ? right : '');
    // Letters follow the order of the list: 65 + 0 gives A, 65 + 2 gives C.
    this._ui.listAction.array = options.map((tpl, i) => ({ tpl, info, index: String.fromCharCode(FIRST_LETTER + i) }));
  }

  refreshFreeTime(): void {
    const { refreshtime = 0 } = this._state ?? {};
    // Both times are in seconds, while the countdown takes milliseconds: 7200 seconds left become
    // 7,200,000. A `refreshtime` of 0 means that the answer is free now.
    const rest = refreshtime - MyLogicData.data.srvSysSec;
    if (refreshtime && rest > 0) this._free.startCount(1000 * rest);
    else {
      this._free.stopCount();
      this._ui.labFree.text = StrTools.getLocalText(FREE);
    }
  }

  refreshCostCnt(): void {
    this._ui.labInk.text = StrTools.getCurrencyStr(QueryTools.getItemCountByID(this._ink));
  }

  /** An answer that costs nothing waits. */
  protected override checkTip(): void {
    // Goes by the server's 0 and not by the countdown, so the dot is lit only when a state with
    // `refreshtime` 0 has come.
    const waits = !!this._state && !this._state.refreshtime;
    RDBinder.invite(this, DOT, waits);
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, waits);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnIntro, btnNext, btnRank, btnRankRwd, btnShop } = this._ui;
    if (target === btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === btnNext) NYCoupletManager.sendNyCoupletRpcNotice(NYCoupletManager.REFRESH);
    else if (target === btnRank) this.ranks.openList();
    else if (target === btnRankRwd) this.ranks.openRewards();
    else if (target === btnShop) this._openPacks();
  }

  /** Those that can be bought come first. */
  private _openPacks(refresh = false): void {
    // 0 for a pack that can be bought and 1 for one that is sold out, with the lower id first
    // among equals: packs 3 (sold out), 5 and 4 come as 4, 5, 3.
    const placeOf = (pack: RmbTpl): number => Number(!packsLeft(pack));
    const packs = packsOf(this._subTpls).toSorted((a, b) => placeOf(a) - placeOf(b) || a.id - b.id);
    CardTableGift.getMe().showPanel(packs, refresh, StrTools.getLocalText(PACKS));
  }

  private get _ink(): number {
    return GamePlayTpl.queryValueByID(INK);
  }
}

/*
 * Runs the ladder panel: it sends queries to the server and draws the panel from the last state it
 * was told. A full answer replaces that state, while smaller messages change single fields of it,
 * and both end in the same drawing method. The season clock runs only while the panel is open and
 * asks anew when it reaches zero. Answers to a fight take another path: they are turned into a
 * report and handed to the field, which plays the fight and shows the result.
 */
import type { PointerInput } from '#engine';
import type { FightResult } from '#game';
import {
  askToPay,
  boutOf,
  GameAction,
  ItemTool,
  ManagerBase,
  ModelBox,
  modelOf,
  ownDuelist,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  WealthType,
} from '#game';
import type { pbQueryTianTiFightRet, pbTiantiRecords, pbTiantiUI } from '#netData';
import { tiantiUI } from '#views';
import { LadderRankPanel } from './LadderRankPanel';
import { LadderRecordPanel } from './LadderRecordPanel';
import { BUYS, LadderQuery, PRICE } from './ladderRules';

/**
 * The result may be missing, as when a challenge is refused, so _fought checks it before use.
 */
type FightAnswer = Omit<pbQueryTianTiFightRet, 'fightresult'> & { readonly fightresult: FightResult | null };

/** What the server answers when no more are sold today. */
const NO_BUYS = 1;
const ARENA = 15;
/** Where items say that the ladder gives them. */
const WAY = 69104000;
const ATTACKED = '有人在云梯上找你比过了，战报里有';
const PLACES = 4;
const DAY = 24 * 3_600_000;
/**
 * Codes with which an answer can carry a fight to show; any other ends after its message.
 */
const FOUGHT = [0, 11];

/** The ladder: whoever beats somebody above takes their rank. */
export class LadderManager extends ManagerBase<tiantiUI> {
  private _info: pbTiantiUI | null = null;
  private _records: readonly pbTiantiRecords[] = [];
  private readonly _season = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(tiantiUI);
  }

  protected override initManager(): void {
    GameAction.bind(WAY, () => this.openFirstPage());
    this.follow({
      '31.21': (info) => {
        SendMsgTools.msgByOper('31.21', info.thecode);
        // A failed query leaves the last good state on show.
        if (info.thecode !== 0) return;
        this._info = info;
        this._render();
        // Only now: these seconds were counted when the server sent them.
        if (this.isOpen) this._season.startLeft(info.leftsecs * 1000);
      },
      '31.22': (timeupdate) => this._change({ timeupdate }),
      '31.23': this._fought,
      '31.25': ({ records }) => {
        // Only kept here; the record panel gets them when its button is tapped.
        this._records = records;
      },
      '31.26': ({ targets }) => this._change({ targets }),
      '31.29': () => {
        // Raises the red dot on the record button, which stays until btnRecord lowers it.
        RDBinder.invite(this, RDType.LADDER_RECORD, true);
        SendMsgTools.message(ATTACKED);
        if (this.isOpen) this.query(LadderQuery.QT_UI);
      },
      '31.30': ({ thecode }) => SendMsgTools.msgByOper('31.30', thecode),
      '31.31': ({ thecode }) => SendMsgTools.msgByOper('31.31', thecode),
      '31.36': ({ heros }) => this._change({ heros }),
    });
    // The challenges of the day are there again.
    this.followOpen({ '28.29': () => this.query(LadderQuery.QT_UI) });
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(ARENA);
  }

  /** From 0; -1 for none. */
  get myrank(): number {
    return this._info?.myrank ?? -1;
  }
  get info(): pbTiantiUI | null {
    return this._info;
  }

  query(querytype: number): void {
    this.sendRpcNotice('31.20', { querytype });
  }

  protected override initPanel(): void {
    RDBinder.bindRD(this._ui.imgTipRecord, RDType.LADDER_RECORD);
    this._season.timerListener = (ms, text) => {
      // Whole days are rounded down: 25 hours left read as 1天, and below 24 hours the clock text
      // takes over.
      this._ui.labTime.text = `赛季余 ${ms < DAY ? text : `${Math.floor(ms / DAY)}天`}`;
      // The season is over, so ranks and time left must come from the server again.
      if (ms <= 0) this.query(LadderQuery.QT_UI);
    };
  }

  protected override afterOpen(): void {
    // Draws what is already known at once; the clock starts only with the fresh answer.
    this._render();
    this.keepAsking(this._ask);
  }

  /** Rivals climb, too. */
  private _ask(): void {
    this.query(LadderQuery.QT_UI);
  }

  protected override afterClose(): void {
    this._season.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnRefresh: () => this.query(LadderQuery.QT_REFRESH),
      btnRank: () => LadderRankPanel.getMe().openMe(),
      btnRecord: () => {
        RDBinder.invite(this, RDType.LADDER_RECORD, false);
        LadderRecordPanel.getMe().showPanel(this._records);
      },
      btnDef: () => SysRef.cardFormatManager.openID(3),
      btnShop: () => SysRef.shopManager.openByType(1, 6),
      // Once the bought challenges reach BUYS, the last argument becomes the refusal the server
      // itself would give; before that it is false.
      btnBuy: () =>
        askToPay(
          `用${PRICE}鸣玉加一次挑战吗？`,
          { id: WealthType.YB, count: PRICE },
          () => this.query(LadderQuery.QT_BUYTIME),
          (this._info?.timeupdate?.fightbuytime ?? 0) >= BUYS && ['31.30', NO_BUYS],
        ),
    });
  }

  private _change(change: Partial<pbTiantiUI>): void {
    // A partial change that arrives before the first full answer is dropped, as there is nothing
    // to merge it into. The state is replaced by a copy, not altered in place.
    if (this._info) this._info = { ...this._info, ...change };
    this._render();
  }

  private _render(): void {
    const { _info: info } = this;
    // Messages arrive while the panel is closed too; they update the state, and afterOpen draws it
    // later.
    if (!this.isOpen || !info) return;
    const { _ui } = this;
    const { myrank, targets, timeupdate } = info;
    const { fightbuytime = 0, fightmaxtime = 0, fighttime = 0, point = 0 } = timeupdate ?? {};
    _ui.labMyRank.text = myrank >= 0 ? `第${myrank + 1}名` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labPoint.text = `云梯分 ${point}`;
    _ui.modelMine.getComponent(ModelBox).show(modelOf(ownDuelist()));
    // Fills up to four places: with two targets, the last two boxes get nobody, so no box keeps an
    // old rival.
    const places = Array.from({ length: PLACES }, (_, i) => targets[i] ?? { nobody: true as const });
    for (const [i, box] of [_ui.rival0, _ui.rival1, _ui.rival2, _ui.rival3].entries()) box.dataSource = places[i];
    // With 5 a day, 2 bought and 4 fought, 5 + 2 - 4 = 3 remain; the result never falls below 0.
    _ui.labTries.text = `今日还剩 ${Math.max(0, fightmaxtime + fightbuytime - fighttime)}`;
  }

  private _fought(ret: FightAnswer): void {
    const { fightresult, mynewrank, myoldrank, prizeitem, thecode } = ret;
    SendMsgTools.msgByOper('31.23', thecode);
    if (!FOUGHT.includes(thecode) || !fightresult) return;
    const { rightfightscore: power, targetname: name, win } = fightresult;
    // The answer names the rival only by ids, so the look comes from the targets last told.
    const look = this._lookOf(ret);
    // Ranks count from 0 and are shown from 1: a move from 9 to 4 reads as 10 to 5. An old rank
    // below 0 becomes null, for there was none to climb from.
    SysRef.ladderField.fightOut(fightresult, {
      win,
      mine: ownDuelist(),
      theirs: { name, power: Number(power), look },
      record: fightresult,
      // Who has lost their first fights has no rank yet.
      moves:
        mynewrank < 0
          ? []
          : [{ label: '名次', from: myoldrank < 0 ? null : myoldrank + 1, to: mynewrank + 1, isRank: true }],
      words: mynewrank < 0 ? StrTools.getLocalText(Texts.UNRANKED) : '',
      gains: ItemTool.querySrvItems(prizeitem),
      bouts: [boutOf(fightresult)],
    });
  }

  private _lookOf({ targetbotid, targetonlyid }: FightAnswer): number {
    // Both ids must match. The onlyid is compared as text, so the two sides need not hold it as
    // the same type.
    const same = this._info?.targets.find(
      ({ basemsg }) => basemsg?.botid === targetbotid && `${basemsg.onlyid}` === `${targetonlyid}`,
    );
    // A rival no longer among the targets gets look 1.
    return same?.basemsg?.bodyid ?? 1;
  }
}

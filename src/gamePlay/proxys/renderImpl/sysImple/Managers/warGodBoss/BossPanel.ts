/*
 * Keeps the demon's state as '2.106' reports it, and draws the page and the red dots from that.
 * The state decides whether a fight is practice, the single challenge or the chase, each with its
 * own tries. A tap runs from checkCha through _begin and _fight to a '2.107' request, whose answer
 * comes as '2.108'. Remaining time is measured against the server's clock, and the page redraws
 * when the countdown ends.
 */
import { timer } from '#engine';
import {
  GamePlayTpl,
  IntroPanel,
  isWanted,
  ManagerBase,
  ModelBox,
  MyLogicData,
  QueryTools,
  RDBinder,
  SendMsgTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { pbCYFightRet, pbSyncCYFightInfo } from '#netData';
import { boss1UI } from '#views';
import { AltarAsk, AltarState, MOST, TEAM } from './altarRules';
import { BossChlgRcdPanel } from './BossChlgRcdPanel';
import { BossTpl } from './BossTpl';

const LADDER = 87;
const RULES = 1132; // 1. 20点前可以演练，熟悉坛下之影的招式，不会消耗它的气血。 2. 20点起，…
const MODEL = 999950;
/** On the page and the altar's map, and above its building in the city. */
const DOTS = [366, 368];
const texts = {
  challenge: 1517,
  practice: 2462,
  practiceLeft: 2463,
  challengeLeft: 2464,
  challengeEnds: 2465,
  chaseLeft: 2466,
  chaseEnds: 2467,
  chase: 2468,
} as const;
const refusals = {
  none: 2469, // 活动尚未开启
  practice: 2470, // 今日演练次数已用完
  challenge: 2471, // 挑战次数已用完
  late: 2472, // 挑战时间已过
  chase: 2473, // 追击次数已用完
} as const;
const { FREE, CHA, ALL, NONE } = AltarState;

/** A demon below the war god's altar: all practise on it, one may challenge it, then all give chase. */
export class BossPanel extends ManagerBase<boss1UI> {
  /**
   * Null until the first '2.106'. Until then _render draws nothing, and _begin says that the event
   * isn't on.
   */
  private _info: pbSyncCYFightInfo | null = null;
  private _lev = 0;
  /** Battles show how much the demon has been hurt. */
  showHp = false;
  private readonly _ends = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(boss1UI);
  }

  protected override initManager(): void {
    this.follow({
      '2.106': (info) => {
        // A level of 0 or none becomes 1, which also keeps it apart from the 0 that _lev uses for
        // "nothing drawn yet".
        this._info = { ...info, cylev: info.cylev || 1 };
        this._render();
        this.checkTip();
      },
      '2.108': this._answered,
      // The dots depend on whether the function is available, so they are checked again a second
      // after the level changes.
      playerLevelChange: () => timer.once(1000, this, this.checkTip),
    });
  }

  // --- How it stands
  get isPractice(): boolean {
    return this._info?.cyfightstate === FREE;
  }
  get isCha(): boolean {
    return this._info?.cyfightstate === CHA;
  }
  get isChase(): boolean {
    return this._info?.cyfightstate === ALL;
  }
  get isNone(): boolean {
    return this._info?.cyfightstate === NONE;
  }
  /** The player is the one who may challenge it. */
  get canCha(): boolean {
    // The ids are compared as text, so a number and a string with the same digits match.
    return `${this._info?.godonlyid}` === `${MyLogicData.roleOnlyId}`;
  }

  private get _left() {
    const { cfighttimeused = 0, fighttimeused = 0, slfighttime = 0 } = this._info?.selfinfo ?? {};
    // Here most is the id of a global parameter, not the limit itself. A limit of 5 with 2 used
    // leaves 3; with 6 used it leaves 0, not -1.
    const rest = (most: number, used: number): number => Math.max(0, GamePlayTpl.queryValueByID(most) - used);
    return {
      practice: rest(MOST.practice, slfighttime),
      challenge: rest(MOST.challenge, fighttimeused),
      chase: rest(MOST.chase, cfighttimeused),
    };
  }
  /** Ms until the state ends; 0 when that has passed. */
  private get _rest(): number {
    // Both times are in seconds: an end 60 seconds ahead gives 60,000.
    return Math.max(0, 1000 * ((this._info?.limitendtime ?? 0) - MyLogicData.data.srvSysSec));
  }

  override beforeOpen(): boolean {
    return !SysRef.bossField.openByCombating();
  }

  // --- The page
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.boxModel.getComponent(ModelBox).show(MODEL);
    RDBinder.bindRD(_ui.imgTip, DOTS[0]);
    _ui.btnChlg.on('click', this, this.checkCha);
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnReport.on('click', this, () => this._ask(AltarAsk.RECORDS));
    _ui.btnFormat.on('click', this, () => SysRef.cardFormatManager.openID(TEAM));
    // At zero the page is drawn again: _rest is 0 by then, so the challenger's button is disabled
    // and the time disappears.
    this._ends.timerListener = (ms, text) => {
      _ui.labTime.text = text;
      if (ms <= 0) this._render();
    };
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // No level is 0, so the skill list is built again at each opening.
    this._lev = 0;
    this._render();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._ends.stopCount();
  }

  private _render(): void {
    const { _info: info } = this;
    const row = info && BossTpl.at(info.cylev);
    // A closed page still keeps the new state, since _info was stored before; afterOpen draws it
    // later.
    if (!this.isOpen || !info || !row) return;
    const { _left: left, _ui, isCha, isChase, isNone, isPractice } = this;
    // The skills depend on the level alone, so other updates leave the list as it is. A skill
    // without a template is left out.
    if (this._lev !== info.cylev)
      _ui.listSkill.array = StrTools.splitAsInts(row.rawskill).flatMap(([dwBaseId, dwLevel]) => {
        const { baseInfo } = QueryTools.readSkillTemplate({ dwBaseId, dwLevel });
        return baseInfo ? [{ act: true, baseInfo }] : [];
      });
    this._lev = info.cylev;
    _ui.labLev.text = `${info.cylev}`;
    // A chase has its own rewards. Otherwise the usual ones and those for the kill share one list,
    // and the flags tell them apart.
    _ui.listRwd.array = isChase
      ? [...row.chaseRwd]
      : [
          ...row.rwd.map((item) => ({ ...item, isRwd: true })),
          ...row.killRwd.map((item) => ({ ...item, isKillRwd: true })),
        ];
    // BossField reads this in readyGo, so a fight started from the page shows damage in a chase
    // alone.
    this.showHp = isChase;
    const isOn = this._rest > 0;
    // Without an event the last branch applies too, but its button is disabled. An end of 0 in
    // practice stands for no text.
    const [label, ends, tries, count] = isPractice
      ? [texts.practice, 0, texts.practiceLeft, left.practice]
      : isChase
        ? [texts.chase, texts.chaseEnds, texts.chaseLeft, left.chase]
        : [texts.challenge, texts.challengeEnds, texts.challengeLeft, left.challenge];
    _ui.lblOneFight.visible = isCha || isNone;
    _ui.btnChlg.label = StrTools.getLocalText(label);
    // During the challenge the button works for the chosen player alone, and while time remains.
    // In a chase it stays enabled after the end, and _begin then gives the refusal.
    _ui.btnChlg.disabled = isNone || (isCha && !(isOn && this.canCha));
    const showsTime = isChase || (isCha && isOn);
    for (const node of [_ui.labTime, _ui.labTimeType, _ui.labTimeBg]) node.visible = showsTime;
    for (const node of [_ui.labCount, _ui.labCountType]) node.visible = isPractice || showsTime;
    _ui.labTimeType.text = ends ? StrTools.getLocalText(ends) : '';
    _ui.labCountType.text = StrTools.getLocalText(tries);
    _ui.labCount.text = `${count}`;
    // A chase that is over keeps its labels on the page, but its countdown stops.
    if (showsTime && isOn) this._ends.startCount(this._rest);
    else this._ends.stopCount();
  }

  /** Fights if that is possible now, or says why not. */
  checkCha(): void {
    // A line-up that was just saved isn't known here yet.
    if (SysRef.cardFormatManager.getCardsOfType(TEAM).length) this._begin();
    else SysRef.cardFormatManager.openID(TEAM, () => this._begin(), null, true);
  }

  private _begin(): void {
    const { _left: left } = this;
    // The order matters: practice is settled before the time check, because it has no end time of
    // its own here, while the challenge and the chase are both refused once time is up.
    if (!this._info || this.isNone) SendMsgTools.messageLocalText(refusals.none);
    else if (this.isPractice) this._fight(AltarAsk.PRACTICE, left.practice, refusals.practice);
    else if (this._rest <= 0) SendMsgTools.messageLocalText(refusals.late);
    else if (this.isChase) this._fight(AltarAsk.CHASE, left.chase, refusals.chase);
    else if (left.challenge <= 0 || this.canCha) this._fight(AltarAsk.CHALLENGE, left.challenge, refusals.challenge);
  }

  private _fight(optype: number, left: number, refusal: number): void {
    if (left > 0) this._ask(optype);
    else SendMsgTools.messageLocalText(refusal);
  }

  private _ask(optype: number): void {
    this.sendRpcNotice('2.107', { optype });
  }

  private _answered(ret: pbCYFightRet): void {
    // Answers that carry another player's id are passed over, message included.
    if (`${ret.onlyid}` !== `${MyLogicData.roleOnlyId}`) return;
    SendMsgTools.msgByOper('2.108', ret.thecode);
    const panel = BossChlgRcdPanel.getMe();
    // Records open their panel after a success, and if isWanted still agrees for this request.
    if (!ret.thecode && ret.optype === AltarAsk.RECORDS && isWanted('2.107', panel)) panel.showRcd(ret);
  }

  checkTip(): void {
    const { _left: left } = this;
    // Practice never lights the dots. The challenge does so for the chosen player with tries left,
    // the chase for anyone with tries left.
    const isDue = (this.isCha && this.canCha && left.challenge > 0) || (this.isChase && left.chase > 0);
    const isOn = SysRef.funcopenManager.sysAvailable(LADDER) && isDue;
    for (const dot of DOTS) RDBinder.invite(this, dot, isOn);
  }
}

import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { PassRow } from '#game';
import { CardTool, canClaim, ManagerBase, RDBinder, RDType, SendMsgTools, StrTools, SysRef, UIStage } from '#game';
import type { pbJueWeiSync } from '#netData';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { jueweiUI } from '#views';
import type { JueWeiReward } from './JueWeiReward';
import { JueWeiRewardFanManager } from './JueWeiRewardFanManager';
import { JueWeiRewardShenManager } from './JueWeiRewardShenManager';
import { JueWeiRewardXianManager } from './JueWeiRewardXianManager';
import type { RankTask } from './JueweiTaskBox';
import { taskOf } from './JueweiTaskBox';
import { JueweiTpl } from './JueweiTpl';
import { JueweiUpTip } from './JueweiUpTip';
import { Ask, sortTasks } from './jueweiRules';

const CITY_DOT = 457;
/** Frames until red dots are counted anew. */
const SOON = 60;
const CAN_RISE = 66413001; // 任务都已完成，可以晋升了
const TOO_HIGH = 66413002; // 先晋升到前面的爵位
/** Where each realm lies: the mortal, the immortal and the divine one. */
const grounds = ['ui/juewei/honourHill1.webp', 'ui/juewei/honourHill2.webp', 'ui/juewei/honourHill3.webp'];
const REALM = 15;
/** Where the gains stand below what is still to do, and below what is done. */
const OPEN = 1130;
const SEALED = 1042;
/** So many arches behind the front one can be told apart. */
const IN_SIGHT = 3;

/** The ladder of the nobility: tasks lead up, and each rank strengthens all heroes. */
export class JueweiManager extends ManagerBase<jueweiUI> {
  readonly _rewardFan = new JueWeiRewardFanManager();
  readonly _rewardXian = new JueWeiRewardXianManager();
  readonly _rewardShen = new JueWeiRewardShenManager();
  private _data: pbJueWeiSync | null = null;
  /** -1 until the server has told. */
  private _oldLevel = -1;
  /** The rank whose gains the player reads. */
  private _read = 0;

  constructor() {
    super(jueweiUI);
  }

  protected override initManager(): void {
    CardTool.bindBounsAttrByID(() => this.tpl?.attrArr ?? [], this);
    const soon = (): void => timer.frameOnce(SOON, this, this.checkTip);
    this.follow({
      '28.230': this._synced,
      updateActInfo: () => {
        this.refreshEntrance();
        soon();
      },
      '2.47': soon,
    });
    // These change no gift of a rank: whoever looks around on the way isn't called back.
    const redraw = (): void => this.renderPanel(this._read, false);
    this.followOpen({ updateActInfo: redraw, '13.39': redraw });
    this.follow({ '13.39': () => this.isGetAll && this._closeTracks() });
  }

  // --- The rank
  get level(): number {
    return this._data?.level ?? 0;
  }
  get tpl(): JueweiTpl | null {
    return this._data && JueweiTpl.of(this.level);
  }
  get nextTpl(): JueweiTpl | null {
    return JueweiTpl.of(this.level + 1);
  }
  getName(level: number): string {
    return JueweiTpl.of(level)?.name ?? '';
  }
  /** The path of an emblem; without a level, the player's. */
  getRes(level = 0, isLarge = false, _isIcon = true): string {
    const tpl = level ? JueweiTpl.of(level) : this.tpl;
    const name = isLarge ? tpl?.res : tpl?.showRes;
    return (name && ResLoader.getFullResUrl('icon', name)) || '';
  }
  /** The next rank can be taken now. */
  get upTip(): boolean {
    return !!this.nextTpl && this.getTaskArr().every(({ hasGet }) => hasGet);
  }
  isHasGet(level: number): boolean {
    return this._data?.gots.includes(level) ?? false;
  }
  get isGetDailyAward(): boolean {
    return this._data?.daygot ?? false;
  }

  /** What leads from one rank to the next; at the top, what led there. */
  getTaskArr(tpl = this.tpl, nextTpl = this.nextTpl): RankTask[] {
    const ids = nextTpl?.task.length ? nextTpl.task : (tpl?.task ?? []);
    const tasks = ids.flatMap((id) => taskOf(id) ?? []);
    return SysRef.guideManager.running ? tasks : sortTasks(tasks);
  }

  /** The row of a track for a rank, the next one if none is given. */
  getRewardInfoByLevel(level = this.nextTpl?.level ?? this.level): PassRow | null {
    return this._tracks.map((track) => track.getListInfoByType(track.rewardType, level)).find(Boolean) ?? null;
  }

  /** Nothing is left in any track. */
  get isGetAll(): boolean {
    const rows = this._tracks.flatMap((track) => track.getListArrByType(track.rewardType));
    return rows.every(({ freeGot, rmbGot }) => freeGot && rmbGot);
  }
  private get _tracks(): readonly JueWeiReward[] {
    return [this._rewardFan, this._rewardXian, this._rewardShen];
  }

  private _closeTracks(): void {
    for (const track of this._tracks) track.closeMe();
  }

  // --- The main screen's entrance
  refreshEntrance(): void {
    const { tpl } = this;
    if (!tpl) return;
    const tasks = this.upTip ? [] : this.getTaskArr();
    const ready = tasks.find(canClaim);
    const open = ready ?? tasks.find(({ canGet }) => !canGet) ?? null;
    const done = this.nextTpl ? 'tupo' : 'max';
    this.sendNotice('refreshJueWeiMsg', { tpl, taskInfo: open, sign: ready ? 'canGet' : open ? 'noneCanGet' : done });
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    RDBinder.bindRD(_ui.imgTipRwd, RDType.JUEWEI_RWD);
    for (const dot of [_ui.xiuXianBtnTip, _ui.zhanLingTip]) RDBinder.bindRD(dot, RDType.JUEWEI_TRACKS);
    _ui.boxWay.on('change', this, this._showRealm);
    for (const list of [_ui.zhanLingAwardList, _ui.zhanLingSuperList])
      list.on('click', this, () => this.openZhanLingView());
  }

  protected override afterOpen(): void {
    this.renderPanel();
    this.checkTip();
  }

  protected override afterClose(): void {
    this._ui.boxWay.leave();
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnUp: () => this._ask(Ask.RISE),
      btnRwd: () => this._ask(Ask.DAILY),
      xiuXianBtn: () => this.openZhanLingView(),
      btnHome: () => this._comeHome(),
    });
  }

  /** Back to the player's own rank. */
  private _comeHome(): void {
    this._ui.boxWay.comeHome();
    this.renderPanel(this.level, false);
  }

  /** A tap on a rank: its gift, and once that is claimed, what led on from there. */
  clickFun({ level }: JueweiTpl): void {
    if (level > this.level) SendMsgTools.messageLocalText(level === this.level + 1 && this.upTip ? CAN_RISE : TOO_HIGH);
    else if (this.isHasGet(level)) this.renderPanel(level, false);
    else this._ask(Ask.REWARD, level);
  }

  /** At the track of a row, if one is given. */
  openZhanLingView(row: PassRow | null = this.getRewardInfoByLevel()): void {
    SysRef.rewardZhuManager.showMe({ openRewardType: row?.tpl.type });
  }

  /** What leads on from a rank and what that gives. `isNeedTweenTo`: the way moves to the first gift that waits. */
  renderPanel(renderLev = this.level, isNeedTweenTo = true): void {
    const { _ui, level } = this;
    const tpl = JueweiTpl.of(renderLev);
    if (!this._data || !tpl) return;
    const next = JueweiTpl.of(renderLev + 1);
    this._read = renderLev;
    this._showWay(isNeedTweenTo);
    const tasks = this.getTaskArr(tpl, next);
    const left = tasks.filter(({ hasGet }) => !hasGet).length;
    const isDone = !!next && !left;
    _ui.listTask.visible = !isDone;
    _ui.listTask.array = tasks;
    _ui.listDone.array = isDone ? tasks.map(({ tpl }) => ({ labTask: tpl.name })) : [];
    _ui.boxGains.y = isDone ? SEALED : OPEN;
    _ui.labTo.visible = _ui.labStep.visible = _ui.labWait.visible = !!next;
    _ui.labGoal.text = next?.shortName ?? '已至最高爵位';
    _ui.labStep.text = next ? `${next.realm}第${StrTools.toChineseNumber(((next.level - 1) % REALM) + 1)}阶` : '';
    _ui.labWait.text = isDone ? '件件都成了' : `还差${left}件事`;
    _ui.btnUp.visible = _ui.imgTipTuPo.visible = isDone && renderLev === level;
    this._showGains(tpl, next);
  }

  private _showWay(comes: boolean): void {
    const { _ui, level, nextTpl: next } = this;
    const tasks = this.getTaskArr();
    const ranks = JueweiTpl.all().map((tpl) => ({
      tpl,
      hasGet: this.isHasGet(tpl.level),
      isReached: tpl.level <= level,
      isNext: tpl === next,
    }));
    const share = tasks.length ? tasks.filter(({ hasGet }) => hasGet).length / tasks.length : 0;
    _ui.boxWay.show({ ranks, level, share }, comes);
    _ui.imgJuewei.resID = this.tpl!.res;
    _ui.listRwd.array = this.tpl!.dailyRwd.map((item) => ({ ...item, blockQBg: true }));
    _ui.btnRwd.disabled = this.isGetDailyAward;
  }

  private _showGains(tpl: JueweiTpl, next: JueweiTpl | null): void {
    const { _ui } = this;
    const given = next ?? tpl;
    _ui.labGains.text = next ? '升阶所得' : '本阶所得';
    _ui.listGift.array = given.rwd;
    _ui.listDaily.array = given.dailyRwd;
    _ui.listAttrLev.array = given.attrArr.map(({ type, value }) => ({
      type,
      value: tpl.attrOf(type),
      nextValue: next ? value : -1,
    }));
    const row = this.getRewardInfoByLevel(given.level);
    _ui.zhanLingBg.visible = !this.isGetAll;
    _ui.zhanLingAwardList.array = row?.tpl.free ?? [];
    _ui.zhanLingSuperList.array = row?.tpl.rmb ?? [];
  }

  /** The hill of the ranks in view: the next realm lies where their way ends. */
  private _showRealm(): void {
    const { boxWay, btnHome, imgGround, imgRealm, labAway, labRealm } = this._ui;
    const { level } = this;
    const front = Math.round(boxWay.front);
    const realm = Math.ceil(Math.max(1, front) / REALM);
    const first = realm * REALM + 1;
    const tpl = JueweiTpl.of(first);
    imgGround.skin = grounds[Math.min(grounds.length, realm) - 1];
    imgRealm.visible = !!tpl;
    labRealm.text = tpl?.realm ?? '';
    labAway.visible = !!tpl && first > level;
    labAway.text = `再升${first - level}阶`;
    btnHome.visible = level < front || level > front + IN_SIGHT;
  }

  /** One of its tasks is done, and its reward waits. */
  get hasDone(): boolean {
    return this.getTaskArr().some(canClaim);
  }

  checkTip(): void {
    const isPaid = !this._data || this.isGetDailyAward;
    RDBinder.sendTip(this, RDType.JUEWEI_RWD, !isPaid);
    const isGift = JueweiTpl.all().some(({ level }) => level <= this.level && !this.isHasGet(level));
    RDBinder.sendTip(this, CITY_DOT, !!this._data && (this.hasDone || isGift || !isPaid || this.upTip));
  }

  private _ask(type: number, level = 0): void {
    this.sendRpcNotice('28.231', { type, level });
  }

  private _synced(body: pbJueWeiSync): void {
    const { level } = body;
    // A new day brings only the daily gift.
    const hasMoved = level !== this.level || body.gots.length !== this._data?.gots.length;
    this._data = body;
    if (this._oldLevel < 0) this._oldLevel = level;
    CardTool.allAttrsChanged();
    if (this.isOpen) this.renderPanel(hasMoved ? level : this._read, hasMoved);
    this.refreshEntrance();
    this.checkTip();
    if (level <= this._oldLevel) return;
    const oldTpl = JueweiTpl.of(this._oldLevel);
    const newTpl = this.tpl;
    this._oldLevel = level;
    // Older tables lack new ranks.
    if (oldTpl && newTpl) JueweiUpTip.getMe().open({ oldTpl, newTpl, rewardInfo: this.getRewardInfoByLevel(level) });
  }
}

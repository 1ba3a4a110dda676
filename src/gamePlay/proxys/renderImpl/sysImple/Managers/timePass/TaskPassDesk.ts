import type { View } from '#engine';
import type { pbPassTaskGroup, pbWarHornfos, pbWarHornInfo } from '#netData';
import { BitTools } from '#src/game/orv/render/sysTools/utils/BitTools';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { zhanling3UI } from '#views';
import { RDBinder } from '../../RDBinder';
import { RDType } from '../../RDType';
import { SysRef } from '../../SysRef';
import type { PassRow } from '../reward/PassRow';
import { isClaimable, isPassFull, passRows } from '../reward/PassRow';
import { RewardTpl } from '../reward/RewardTpl';
import { RewardType } from '../reward/RewardType';
import { PassTasks } from './PassTasks';
import { rowDot } from './rowDot';
import type { TimeZLTpl } from './TimeZLTpl';

const REWARDS = 0;
const DAILY = 1;

/** What `<TaskPass>` brings into a scene. */
type DeskView = View &
  Pick<
    zhanling3UI,
    | ('boxLadder' | 'boxPass' | 'btnActive' | 'btnTen' | 'imgTipDaily' | 'imgTipRwd' | 'imgTipWeekly' | 'listRwd')
    | ('listTask' | 'tabContentType')
  >;

interface DeskRules {
  /** The kind of pass. */
  readonly type: number;
  /** Red dots of the rewards, and of the tasks of the day and the week. */
  readonly dots: readonly [rewards: number, daily: number, weekly: number];
  /** The panel, while it is open. */
  view(): DeskView | null;
  isRunning(): boolean;
  /** Of tasks with the same key, one claims its points by itself. */
  getTaskKey(task: TimeZLTpl): string;
  /** Whether anything can be claimed. */
  told(waits: boolean): void;
}

/** A pass whose points are earned by tasks: how it stands, its ladder, its tasks and their red dots. */
export class TaskPassDesk {
  private readonly _tasks: PassTasks;
  private _rwdSum: pbWarHornInfo | null = null;
  /** Tasks that claim themselves just now: once each, until another day or week brings them again. */
  private readonly _gotTask = new Set<string>();

  constructor(private readonly _rules: DeskRules) {
    this._tasks = new PassTasks(() => RewardType.getMainId(_rules.type));
  }

  // --- How the player stands
  get isPayRwdAv(): boolean {
    return this._rwdSum?.npay ?? false;
  }
  /** When the round ends, in server seconds. */
  get endTime(): number {
    return this._rwdSum?.ntime ?? 0;
  }
  /** More points would bring nothing. */
  get isFull(): boolean {
    return isPassFull(this.rows);
  }
  freeRwdGot(order: number): boolean {
    return BitTools.getBitBoolean(Number(this._rwdSum?.nawardfreelog ?? 0), order);
  }
  payRwdGot(order: number): boolean {
    return BitTools.getBitBoolean(Number(this._rwdSum?.nawardlog ?? 0), order);
  }
  taskGot(group: number, taskID: number): boolean {
    return this._tasks.got(group, taskID);
  }
  /** The red dot of a row, and of a task. */
  getRwdTipType(order: number): number {
    return rowDot(this._rules.type, order);
  }
  getTipType(group: number, taskID: number): number {
    return RDType.genType(this._rules.type, taskID, 3 + group);
  }

  /** The last row with something to claim stands out; as long as there is none, the next to reach does. */
  get rows(): readonly PassRow[] {
    const { type } = this._rules;
    const tpls = this._rwdSum ? (RewardTpl.roundsOf(type).get(this._rwdSum.step) ?? []) : [];
    const rows = passRows(tpls, this._rwdSum, RewardType.getScore(type), this.isPayRwdAv);
    const special = rows.findLastIndex(isClaimable);
    return special < 0 ? rows : rows.map((row, i) => ({ ...row, spe: i === special }));
  }

  // --- What the server tells
  updataRewardInfo({ info }: pbWarHornfos): void {
    this._rwdSum = info.find(({ type }) => type === this._rules.type) ?? null;
    this.scored();
  }

  refreshTask(groups: readonly pbPassTaskGroup[]): void {
    this._tasks.set(groups);
    this.sortAndTip(true);
    this._showTasks();
  }

  /** Single tasks have gone on. */
  updateSingleTask(groups: readonly pbPassTaskGroup[]): void {
    this._tasks.update(groups);
    this.sortAndTip();
    this._showTasks();
  }

  /** The points have changed. */
  scored(): void {
    this.sortAndTip();
    this.render();
  }

  // --- The panel
  /** Once, when it is built. */
  bind(view: DeskView): void {
    const [rewards, daily, weekly] = this._rules.dots;
    view.tabContentType.on('select', this, this.contentTypeChange);
    RDBinder.bindRD(view.imgTipRwd, rewards);
    RDBinder.bindRD(view.imgTipDaily, daily);
    RDBinder.bindRD(view.imgTipWeekly, weekly);
  }

  render(): void {
    const view = this._rules.view();
    if (!view) return;
    const { rows } = this;
    view.boxPass.dataSource = rows;
    view.listRwd.array = rows;
    view.btnTen.gray = !rows.some(isClaimable);
    RewardType.setBuyBtn(view.btnActive, this._rules.type, null, rows[0]?.tpl.rechargeid);
  }

  /** Shows the rewards, or the tasks of the day or the week, as the tab says. */
  contentTypeChange(): void {
    const view = this._rules.view();
    if (!view) return;
    const isLadder = view.tabContentType.selectedIndex === REWARDS;
    view.boxLadder.visible = isLadder;
    view.listTask.visible = !isLadder;
    if (isLadder) this.scrollList();
    else this._showTasks();
  }

  /** To the row before the last one with something open, else to the next to reach. */
  scrollList(): void {
    const { rows } = this;
    const open = rows.findLastIndex(isClaimable);
    const next = rows.findIndex(({ canGet }) => !canGet);
    this._rules.view()?.listRwd.scrollTo(open >= 0 ? Math.max(0, open - 1) : next >= 0 ? next : rows.length - 1);
  }

  private _showTasks(): void {
    const view = this._rules.view();
    if (!view || view.tabContentType.selectedIndex === REWARDS) return;
    view.listTask.array = this._tasks.of(view.tabContentType.selectedIndex);
  }

  reqAll(): void {
    const order = this.rows.filter(isClaimable).map(({ tpl }) => tpl.order);
    if (order.length) SysRef.sendRpcNotice('13.62', { type: this._rules.type, order });
    else SendMsgTools.messageLocalText(Texts.NOTHING_TO_CLAIM);
  }

  // --- Red dots
  /** With `autoReqRwd`, tasks that are done claim their points by themselves. */
  sortAndTip(autoReqRwd = false): void {
    const isRunning = this._rules.isRunning();
    let hasReward = false;
    for (const row of this.rows) {
      const isOn = isClaimable(row);
      RDBinder.sendTip(this, this.getRwdTipType(row.tpl.order), isOn);
      hasReward ||= isOn;
    }
    const lit = new Set<number>();
    for (const group of this._tasks.types)
      for (const { hasGot, isDone, tpl } of this._tasks.of(group)) {
        const isOn = isDone && !hasGot;
        RDBinder.sendTip(this, this.getTipType(group, tpl.taskID), isOn);
        if (!isOn) {
          this._gotTask.delete(this._rules.getTaskKey(tpl));
          continue;
        }
        lit.add(group);
        if (autoReqRwd && isRunning) this._claimOnce(tpl);
      }
    const isWeekly = [...lit].some((group) => group !== DAILY);
    for (const [i, isOn] of [hasReward, lit.has(DAILY), isWeekly].entries())
      RDBinder.sendTip(this, this._rules.dots[i], isRunning && isOn);
    this._rules.told(isRunning && (hasReward || lit.size > 0));
  }

  private _claimOnce(task: TimeZLTpl): void {
    const key = this._rules.getTaskKey(task);
    if (this._gotTask.has(key)) return;
    this._gotTask.add(key);
    SysRef.sendRpcNotice('13.51', { type: task.type, order: task.taskID, fromType: task.mainid });
  }
}

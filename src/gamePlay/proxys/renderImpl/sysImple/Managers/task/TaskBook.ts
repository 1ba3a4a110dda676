import { canClaim, claimPlace, TplTable } from '#game';
import type { stAchievementInfo, stDayTargetInfo, stSyncDayTargetDataFull } from '#netData';
import { AchTpl } from './AchTpl';
import { DailyTaskTpl } from './DailyTaskTpl';
import { TaskRwdTpl } from './TaskRwdTpl';

const TASK = 0;
const ACHIEVEMENT = 1;
/** Bits before those of the weekly chests. */
const WEEKLY_BITS = 4;

interface State {
  value: number;
  canGet: boolean;
  hasGet: boolean;
}
export interface TaskEntry extends State {
  readonly type: typeof TASK;
  readonly tpl: DailyTaskTpl;
  /** Its reward was doubled by an advertisement. */
  look: boolean;
}
export interface AchEntry extends State {
  readonly type: typeof ACHIEVEMENT;
  readonly tpl: AchTpl;
}
export interface Chest {
  readonly tpl: TaskRwdTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** 0 is the day, 1 the week, 2 what is done on a day while streaming. */
export type Span = 0 | 1 | 2;

/** What there is to do, and how far the player is with it. */
export class TaskBook {
  /** Doubled by advertisements today. */
  doubled = 0;
  readonly tasks: Readonly<Record<Span, Map<string, TaskEntry>>> = { 0: new Map(), 1: new Map(), 2: new Map() };
  private readonly _points = { 0: 0, 1: 0, 2: 0 };
  private readonly _chests = { 0: 0, 1: 0, 2: 0 };
  /** Chains of achievements, each in order. */
  private readonly _chains = new Map<number, AchEntry[]>();

  constructor() {
    for (const tpl of TplTable.getTbl(DailyTaskTpl).getFlattenList())
      this.tasks[tpl.panelType as Span]?.set(tpl.type, { type: TASK, tpl, look: false, ...nothing });
    for (const tpl of TplTable.getTbl(AchTpl).getFlattenList()) {
      if (tpl.panelType !== 1) continue;
      const chain = this._chains.get(tpl.showType) ?? [];
      this._chains.set(tpl.showType, chain);
      chain.push({ type: ACHIEVEMENT, tpl, ...nothing });
    }
    for (const chain of this._chains.values()) chain.sort((a, b) => a.tpl.index - b.tpl.index);
  }

  sync({ ggtimeused, infos }: stSyncDayTargetDataFull): void {
    this.doubled = ggtimeused;
    for (const entries of Object.values(this.tasks))
      for (const entry of entries.values()) Object.assign(entry, nothing, { look: false });
    for (const info of infos) if (this.tasks[info.tasktype as Span]) this._syncSpan(info.tasktype as Span, info);
  }

  syncAchievements(infos: readonly stAchievementInfo[]): void {
    const entries = new Map([...this._chains.values()].flat().map((entry) => [entry.tpl.index, entry]));
    for (const { nIndex, nLog, nVal } of infos) {
      const entry = entries.get(nIndex);
      if (entry) Object.assign(entry, stateOf(entry.tpl, Number(nVal)), { hasGet: !!nLog });
    }
  }

  points(span: Span): number {
    return this._points[span];
  }

  chests(span: Span): Chest[] {
    return TplTable.getTbl(TaskRwdTpl)
      .getFlattenList()
      .filter(({ type }) => type === span)
      .map((tpl, i) => {
        const hasGet = ((this._chests[span] >> (i + span * WEEKLY_BITS)) & 1) === 1;
        return { tpl, hasGet, canGet: this._points[span] >= tpl.liveless };
      });
  }

  /** The link of each chain that the player is at; a chain that is done shows its last. */
  achievements(isOpen: (funID: number) => boolean): AchEntry[] {
    return [...this._chains]
      .sort(([a], [b]) => a - b)
      .map(([, chain]) => chain.find(({ hasGet }) => !hasGet) ?? chain[chain.length - 1])
      .filter(({ tpl }) => !tpl.funID || isOpen(tpl.funID));
  }

  /** All links that can be claimed, also those behind the one that a chain shows. */
  earned(isOpen: (funID: number) => boolean): AchEntry[] {
    return [...this._chains.values()]
      .flat()
      .filter((entry) => canClaim(entry) && (!entry.tpl.funID || isOpen(entry.tpl.funID)));
  }

  /** Achievements reached so far. */
  get reached(): number {
    return [...this._chains.values()].flat().filter(({ canGet }) => canGet).length;
  }

  hasTask(span: Span): boolean {
    return [...this.tasks[span].values(), ...this.chests(span)].some(canClaim);
  }

  private _syncSpan(span: Span, { gglog, infos, log, point, prize }: stDayTargetInfo): void {
    const entries = this.tasks[span];
    const entryOf = (index: number) =>
      entries.get(TplTable.getTbl(DailyTaskTpl).getTplInfo(index)?.type ?? '') ?? ({} as Partial<TaskEntry>);
    this._points[span] = point;
    this._chests[span] = prize;
    for (const { actname, nVal } of infos) {
      const entry = entries.get(actname);
      if (entry) Object.assign(entry, stateOf(entry.tpl, Number(nVal)));
    }
    for (const index of log) entryOf(index).hasGet = true;
    for (const index of gglog) entryOf(index).look = true;
  }
}

const nothing = { value: 0, canGet: false, hasGet: false };

const stateOf = ({ cnt4Cpl }: { readonly cnt4Cpl: number }, value: number): Pick<State, 'value' | 'canGet'> => ({
  value,
  canGet: value >= cnt4Cpl,
});

/** What can be claimed comes first, what was claimed last. */
export const inOrder = <T extends TaskEntry | AchEntry>(entries: Iterable<T>): T[] =>
  [...entries].sort((a, b) => claimPlace(a) - claimPlace(b) || a.tpl.index - b.tpl.index);

import type { stThreeVal } from '#netData';
import type { Lack } from '../Answers';
import type { Event } from '../events/Event';
import type { Counted, Deed, Player } from '../Player';
import { postOf } from '../players/Post';
import { fenOf } from '../shops/fenOf';

/** Fen. */
const YUAN = 100;
/** What tasks of lotteries count, as their tables name or number it. */
const deeds = {
  login: 'loginDays',
  draw: 'draw',
  summon: 'summonTimes',
  quickHunt: 'quickHunt',
  arena: 'arenaFight',
  trial: 'dailyTrial',
  dailyTask: 'dailyTasksDone',
  recharge: 'recharge',
} as const;

export interface LotteryTask {
  readonly id: number;
  /** A name of `deeds`, its number from 1 on, or any other deed. */
  readonly kind: string | number;
  readonly need: number;
  readonly reward: string;
}

export const TaskClaim = { DONE: 0, HAD: 2, UNKNOWN: 3, TOO_EARLY: 4 } as const;

/** Tasks beside a lottery, counted while its event runs. Pass on what the player does, pays and draws. */
export class LotteryTasks {
  private readonly _counts = new Map<string, number>();
  private readonly _claimed = new Set<number>();

  constructor(
    private readonly _player: Player,
    private readonly _event: Pick<Event, 'begintime' | 'id' | 'isEnding' | 'isKnown' | 'name'>,
    private readonly _tasks: readonly LotteryTask[],
  ) {}

  /** Gives whether a task has come further. */
  did(what: Deed | Counted, count: number): boolean {
    if (!this._event.id || !this._tasks.some(({ kind }) => deedOf(kind) === what)) return false;
    this._counts.set(what, (this._counts.get(what) ?? 0) + count);
    return true;
  }

  drew(draws: number): void {
    this.did('draw', draws);
  }

  paid(recharge: number, ordered: number): boolean {
    const money = fenOf(this._player, recharge);
    return money > 0 && ordered >= this._event.begintime && this.did('recharge', money / YUAN);
  }

  /** What the event leaves behind for money that comes too late. */
  get lacks(): readonly Lack[] {
    return this._tasks
      .filter(({ kind }) => this._event.isEnding && deedOf(kind) === 'recharge')
      .map((task) => ({ fen: (task.need - this._countOf(task)) * YUAN, items: task.reward }));
  }

  get state(): stThreeVal[] {
    return this._tasks.map((task) => ({
      val1: task.id,
      val2: Number(this._claimed.has(task.id)),
      val3: this._countOf(task),
    }));
  }

  /** How many are done with. */
  get claimed(): number {
    return this._claimed.size;
  }

  /** Those that were reached and not claimed. */
  get due(): readonly LotteryTask[] {
    return this._tasks.filter((task) => this._isReached(task) && !this._claimed.has(task.id));
  }

  get waits(): boolean {
    return this.due.length > 0;
  }

  /** Answers with one of `TaskClaim`. */
  claim(id: number): number {
    const task = this._tasks.find((each) => each.id === id);
    if (!task) return TaskClaim.UNKNOWN;
    if (this._claimed.has(id)) return TaskClaim.HAD;
    if (!this._isReached(task)) return TaskClaim.TOO_EARLY;
    this._claimed.add(id);
    this._player.gain(task.reward);
    return TaskClaim.DONE;
  }

  rewardOf(id: number): string {
    return this._tasks.find((task) => task.id === id)?.reward ?? '';
  }

  /** What was reached and not claimed comes by mail. */
  over(): void {
    const items = this.due.map(({ reward }) => reward).join('|');
    if (this._event.isKnown) postOf(this._player).gatherUnclaimed(this._player, this._event.name, items);
    this._counts.clear();
    this._claimed.clear();
  }

  private _countOf({ kind }: LotteryTask): number {
    return Math.floor(this._counts.get(deedOf(kind)) ?? 0);
  }

  private _isReached(task: LotteryTask): boolean {
    return this._countOf(task) >= task.need;
  }
}

const deedOf = (kind: string | number): string =>
  (typeof kind === 'number' ? Object.values(deeds)[kind - 1] : (deeds[kind as keyof typeof deeds] ?? kind)) ?? '';

import type { ActivitySubTpl, Goal } from '#game';
import { ActivityType, GamePlayTpl, RankedGoals, SysRef } from '#game';
import type { stLoopEventInfo } from '#netData';

const PARTS = 10_000;
const GOING_ON = 1;

/** An event that comes again and again: it counts one thing that players do, and ranks them by it. */
export class LoopEvent extends RankedGoals {
  private _loopMyCnt = 0;
  private _isRunning = false;

  /** `_kind` is how the server names it. While it runs, others multiply their prices or gifts by the parameter `_factor`. */
  constructor(
    subType: number,
    private readonly _kind: number,
    rankType = 0,
    private readonly _factor = 0,
  ) {
    super(ActivityType.LIMIT, subType, SysRef.limitManager, rankType);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '13.50': this._counted });
  }

  getLoopMyCnt(): number {
    return this._loopMyCnt;
  }

  /** 1 unless it changes prices or gifts now. */
  getExtraCountByLoop(): number {
    return this._isRunning && this._factor ? GamePlayTpl.queryValueByID(this._factor) / PARTS : GOING_ON;
  }

  protected override goalOf(tpl: ActivitySubTpl): Goal {
    return { ...super.goalOf(tpl), count: this._loopMyCnt };
  }

  private _counted({ info }: stLoopEventInfo): void {
    const own = info.find(({ type }) => type === this._kind);
    this._isRunning = !!own;
    if (own) this._loopMyCnt = own.num;
  }
}

import type { ActFrameManager, ActivitySubTpl, Goal } from '#game';
import { ActivityType, GoalTab } from '#game';
import type { stTongYongUpSync } from '#netData';

/** An event that counts how often the player has upgraded something. */
export class UpgradeTab extends GoalTab {
  /** By entry. */
  private readonly _times = new Map<number, number>();

  constructor(subType: number, master: ActFrameManager) {
    super(ActivityType.LIMIT, subType, master);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.106': this._count });
  }

  protected override goalOf(tpl: ActivitySubTpl): Goal {
    return { ...super.goalOf(tpl), count: this._times.get(tpl.mainID) ?? 0 };
  }

  private _count({ infos }: stTongYongUpSync): void {
    for (const { mainid, times } of infos) this._times.set(mainid, times);
    if (this.isOpen) this.renderPanel();
  }
}

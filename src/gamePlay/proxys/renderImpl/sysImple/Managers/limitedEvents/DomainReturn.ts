import type { ActivitySubTpl, Goal } from '#game';
import { ActivityType, GoalTab, SysRef } from '#game';

const TERRITORY = 74;

/** Fights for territory bring gifts; one count serves all goals. */
export class DomainReturn extends GoalTab {
  private _times = 0;

  constructor() {
    super(ActivityType.LIMIT, TERRITORY, SysRef.limitManager);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.97': ({ times }) => {
        this._times = times;
        if (this.isOpen) this.renderPanel();
      },
    });
  }

  protected override goalOf(tpl: ActivitySubTpl): Goal {
    return { ...super.goalOf(tpl), count: this._times, canGet: this._times >= tpl.param1 };
  }
}

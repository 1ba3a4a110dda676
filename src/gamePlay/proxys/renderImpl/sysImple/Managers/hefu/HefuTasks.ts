import type { ActFrameManager, ActivitySubTpl, Goal } from '#game';
import { GoalTab } from '#game';
import type { stHeFuTaskSync } from '#netData';

/** Tasks of several kinds, each of which the server counts by itself. */
export class HefuTasks extends GoalTab {
  private _counts: ReadonlyMap<number, number> = new Map();

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.105': this._counted });
  }

  protected override goalOf(tpl: ActivitySubTpl): Goal {
    return { ...super.goalOf(tpl), count: this._counts?.get(tpl.type) ?? 0 };
  }

  private _counted({ infos }: stHeFuTaskSync): void {
    this._counts = new Map(infos.map(({ type, value }) => [type, value]));
    if (this.isOpen) this.renderPanel();
  }
}

import type { View } from '#engine';
import { ActivityImpl } from './ActivityImpl';
import type { LotteryTask } from './lotteryTasks';

type TaskView = View & { readonly listTask: { array: readonly LotteryTask[] } };

/** The tasks beside a lottery, and how much they have earned for it. */
export abstract class LotteryTaskPanel<V extends TaskView> extends ActivityImpl<V> {
  protected abstract get lottery(): { readonly tasks: readonly LotteryTask[] };

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '28.156': this.renderPanel, '28.164': this.renderPanel });
  }

  protected override renderPanel(): void {
    this._ui.listTask.array = this.lottery.tasks;
  }
}

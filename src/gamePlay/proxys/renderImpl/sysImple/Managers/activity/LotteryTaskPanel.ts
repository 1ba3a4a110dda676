import type { Label, View } from '#engine';
import { ActivityImpl } from './ActivityImpl';
import type { LotteryTask } from './lotteryTasks';

type TaskView = View & { readonly listTask: { array: readonly LotteryTask[] }; readonly itemCount: Label };

/** The tasks beside a lottery, and how much they have earned for it. */
export abstract class LotteryTaskPanel<V extends TaskView> extends ActivityImpl<V> {
  protected abstract get lottery(): { readonly tasks: readonly LotteryTask[]; readonly held: number };

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '28.156': this.renderPanel,
      '28.164': this.renderPanel,
      itemCmdUpdateBagItem: this.renderPanel,
    });
  }

  protected override renderPanel(): void {
    const { held, tasks } = this.lottery;
    this._ui.listTask.array = tasks;
    this._ui.itemCount.text = `${held}`;
  }
}

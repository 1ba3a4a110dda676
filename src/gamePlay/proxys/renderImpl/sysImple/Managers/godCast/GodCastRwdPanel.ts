import { ManagerBase, UIStage } from '#game';
import { shenzhudabiaoUI } from '#views';
import type { StarTask } from './RwdCell';

interface StarTasks {
  readonly task: readonly StarTask[];
}

/** What the stars of this difficulty give. */
export class GodCastRwdPanel extends ManagerBase<shenzhudabiaoUI> {
  private _data: StarTasks = { task: [] };

  constructor() {
    super(shenzhudabiaoUI);
  }

  showMe(data: StarTasks, refresh = false): void {
    this._data = data;
    if (!refresh) this.openMe();
    else if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  /** What was claimed goes to the end. */
  private _render(): void {
    this._ui.listInfo.array = this._data.task.toSorted(
      (a, b) => Number(a.hasGet) - Number(b.hasGet) || a.star - b.star,
    );
  }
}

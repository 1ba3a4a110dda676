/*
 * Lists the day's goals, ordered by `claimPlace`, on opening and again whenever message 65.2
 * arrives.
 */
import { claimPlace, ManagerBase, SysRef, UIStage } from '#game';
import { zhengba4UI } from '#views';

/** The goals of the day. */
export class ZhuwangTaskPanel extends ManagerBase<zhengba4UI> {
  constructor() {
    super(zhengba4UI);
  }

  protected override initManager(): void {
    this.followOpen({ '65.2': this._render });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    // Sorts a copy, since `sort` works in place and would reorder the shared goals.
    this._ui.listTask.array = [...SysRef.zhuwang.goals].sort((a, b) => claimPlace(a) - claimPlace(b));
  }
}

import { ManagerBase, SysRef, UIStage } from '#game';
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

  /** What can be claimed comes first, what was claimed last. */
  private _render(): void {
    const order = ({ canGet, hasGet }: { canGet: boolean; hasGet: boolean }): number => (hasGet ? 2 : canGet ? 0 : 1);
    this._ui.listTask.array = [...SysRef.zhuwang.goals].sort((a, b) => order(a) - order(b));
  }
}

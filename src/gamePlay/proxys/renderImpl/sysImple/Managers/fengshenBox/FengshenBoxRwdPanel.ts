import { ItemTool, ManagerBase, SysRef, UIStage } from '#game';
import type { stBaseItemInfo } from '#netData';
import { fengshenbox2UI } from '#views';

interface Cost {
  /** A currency. */
  readonly type: number;
  readonly value: number;
}

/** What was drawn from the box: it is taken, or drawn again. */
export class FengshenBoxRwdPanel extends ManagerBase<fengshenbox2UI> {
  constructor() {
    super(fengshenbox2UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '28.216': ({ ErrorCode }) => ErrorCode === 6 && this.closeMe(),
      // As the window behind it, which tells of other gifts; those of an event that has ended have gone by mail.
      '28.29': this.closeMe,
    });
  }

  private _shown: { rewards: readonly stBaseItemInfo[]; mayTake: boolean; mayDraw: boolean; cost: Cost } | null = null;

  showPanel(
    rewards: readonly stBaseItemInfo[],
    mayTake: boolean,
    mayDraw: boolean,
    cost: Cost,
    _animates = true,
  ): void {
    this._shown = { rewards, mayTake, mayDraw, cost };
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnOne.on('click', this, () => this.sendRpcNotice('28.215'));
    _ui.btnUp.on('click', this, () => SysRef.fengshenBoxManager.getReset());
  }

  protected override afterOpen(): void {
    const { _shown: shown, _ui } = this;
    if (!shown) return;
    _ui.listRwd.array = ItemTool.srv2Client(shown.rewards);
    _ui.btnOne.disabled = !shown.mayTake;
    _ui.btnUp.visible = _ui.boxCost.visible = shown.mayDraw;
    _ui.labCost.text = `${shown.cost.value}`;
  }
}

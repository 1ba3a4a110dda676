import { CardFormatManager, ManagerBase, SysRef, UIStage } from '#game';
import { meiren4UI } from '#views';

const PLANS_TAB = 1;

interface Asked {
  /** The editor of the line-up: it keeps the choice. */
  readonly man: { setBeauty(fmtType: number, plan: number): void };
  readonly fmtType: number;
  /** -1 is none. */
  readonly beautyplanid: number;
}

/** A plan that a line-up can go by. */
export interface PlanChoice {
  readonly beautys: readonly number[];
  readonly fmtType: number;
  readonly hasBeauty: boolean;
  /** The line-up goes by it. */
  readonly equip: boolean;
  readonly man: Asked['man'];
  readonly index: number;
}

/** Chooses the plan of beauties that a line-up goes by. */
export class BeautyChangePanel extends ManagerBase<meiren4UI> {
  private _asked: Asked | null = null;

  constructor() {
    super(meiren4UI);
  }

  protected override initManager(): void {
    this.followOpen({ '66.1': this._render });
  }

  showMe(info: Asked): void {
    this._asked = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const leave = (): void => {
      this.closeMe();
      SysRef.beautyManager.openTab(PLANS_TAB);
    };
    this._ui.btnChange.on('click', this, () => {
      const { openingCardFormatmanager: editor } = CardFormatManager;
      if (editor) editor.leaveFor(leave);
      else leave();
    });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    if (!this._asked) return;
    const { beautyplanid, fmtType, man } = this._asked;
    this._ui.listPlan.array = SysRef.beautyFormat.motion.map(
      ({ beautys }, index): PlanChoice => ({
        beautys,
        fmtType,
        man,
        index,
        equip: index === beautyplanid,
        hasBeauty: beautys.some((id) => id > 0),
      }),
    );
  }
}

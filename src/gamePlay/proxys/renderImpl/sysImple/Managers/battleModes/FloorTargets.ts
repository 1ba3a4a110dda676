import { shilianzhita4UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

/** A floor to reach, with its reward. */
export interface FloorTarget {
  readonly index: number;
  readonly recommandFloor: number;
  readonly desc: string;
  readonly rwd: string;
  /** The highest floor cleared. */
  readonly floor: number;
  readonly hasGet: boolean;
  claim(): void;
  /** Back to the tower. */
  climb(): void;
}

type Row = Pick<FloorTarget, 'index' | 'recommandFloor' | 'desc' | 'rwd'>;

/** What floors to come give once. They are claimed in their order. */
export abstract class FloorTargets extends ManagerBase<shilianzhita4UI> {
  constructor() {
    super(shilianzhita4UI);
  }

  protected abstract get rows(): readonly Row[];
  /** The highest floor cleared, and the last target claimed. */
  protected abstract get reached(): { readonly floor: number; readonly index: number };
  protected abstract claim(index: number): void;

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.renderRows();
    this._ui.listRwd.scrollTo(0);
  }

  protected renderRows(): void {
    if (!this.isOpen) return;
    const { floor, index: last } = this.reached;
    this._ui.listRwd.array = this.rows
      .map(
        ({ desc, index, recommandFloor, rwd }): FloorTarget => ({
          desc,
          index,
          recommandFloor,
          rwd,
          floor,
          hasGet: index <= last,
          claim: () => this.claim(index),
          climb: () => this.closeMe(),
        }),
      )
      .sort(this.sortByState);
  }

  sortByState(a: FloorTarget, b: FloorTarget): number {
    return Number(a.hasGet) - Number(b.hasGet) || a.index - b.index;
  }
}

/*
 * Keeps the statuses handed to it and lists them once the panel is open.
 */
import { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { buff1UI } from '#views';
import type { ShownStatus } from './BuffInfoCell';

/** Explains statuses. */
export class BuffListPanel extends ManagerBase<buff1UI> {
  private _buffs: readonly ShownStatus[] = [];

  constructor() {
    super(buff1UI);
  }

  /**
   * An empty list opens nothing. The field is set before `openMe`, as `afterOpen` reads it.
   */
  showBuffs(buffs: readonly ShownStatus[]): void {
    if (!buffs.length) return;
    this._buffs = buffs;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // `BuffInfoCell` sets its height by the length of its description.
    this._ui.listBuffs.ownRowHeights = true;
  }

  protected override afterOpen(): void {
    this._ui.listBuffs.array = [...this._buffs];
  }
}

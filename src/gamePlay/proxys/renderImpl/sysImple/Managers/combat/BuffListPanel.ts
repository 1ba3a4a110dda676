/*
 * Lists the statuses that `showBuffs` is given: it keeps them and opens the panel, and `afterOpen`
 * fills the list from what was kept.
 */
import { buff1UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import type { ShownStatus } from './statistics/BuffInfoCell';

/** Explains statuses. */
export class BuffListPanel extends ManagerBase<buff1UI> {
  private _buffs: readonly ShownStatus[] = [];

  constructor() {
    super(buff1UI, null, null, false);
  }

  showBuffs(buffs: readonly ShownStatus[]): void {
    // Without statuses nothing opens, and those kept before stay.
    if (!buffs.length) return;
    this._buffs = buffs;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.listBuffs.ownRowHeights = true;
  }

  protected override afterOpen(): void {
    // A copy, since the kept array is readonly.
    this._ui.listBuffs.array = [...this._buffs];
  }
}

/*
 * Lists the egg rows with their possible contents, the last row of the table first.
 */
import { ManagerBase, TplTable, UIStage } from '#game';
import { jiayuan5UI } from '#views';
import { HomeLandPetEggTpl } from './HomeLandPetEggTpl';

/** What may be in each egg. */
export class HomeLandPetEggRate extends ManagerBase<jiayuan5UI> {
  constructor() {
    super(jiayuan5UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { listRwd } = this._ui;
    // Each row sets its own height by the number of its prizes.
    listRwd.ownRowHeights = true;
    // Copied first, because reverse() would turn round the table's own array.
    listRwd.array = [...TplTable.getTbl(HomeLandPetEggTpl).getAll()].reverse();
  }
}

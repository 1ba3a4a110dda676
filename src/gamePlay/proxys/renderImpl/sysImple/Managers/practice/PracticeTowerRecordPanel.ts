/*
 * Lists the records of one tower floor and lets the player share the own battle. Records and floor
 * are stored before the dialog opens, because the list is filled only after opening.
 */
import type { TowerFloor } from '#game';
import { ManagerBase, UIStage } from '#game';
import { shilianzhita2UI } from '#views';
import { shareTargets } from './shareTargets';
import type { TowerRecord } from './TowerRecord';

/** Battles for a floor that are worth a look. The own one can be shown to others. */
export class PracticeTowerRecordPanel extends ManagerBase<shilianzhita2UI> {
  private _records: readonly TowerRecord[] = [];
  private _floor: TowerFloor | null = null;

  constructor() {
    super(shilianzhita2UI);
  }

  showPanel(records: readonly TowerRecord[], floor: TowerFloor): void {
    this._records = records;
    this._floor = floor;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.on('click', this, ({ target }) => {
      // Clicks on the box itself or on a share button are left out, or the click that opens the
      // box could hide it again.
      if (target !== _ui.boxShare && target.name !== 'btnShare') _ui.boxShare.visible = false;
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listView.array = this._records;
    this._ui.boxShare.visible = false;
  }

  showShareBox(): void {
    // The own record is expected last, so callers must keep that order.
    const own = this._records.at(-1);
    if (!this._floor || !own || own.noOne) return;
    const { boxShare, listShare } = this._ui;
    listShare.array = shareTargets(own, this._floor.index);
    // The extra 40 covers the 20 above and below the list: two cells of 72 give 184.
    boxShare.height = listShare.array.length * listShare.cellHeight + 40;
    boxShare.visible = true;
  }
}

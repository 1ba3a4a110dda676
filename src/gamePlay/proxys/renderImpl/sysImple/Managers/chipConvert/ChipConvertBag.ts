/*
 * Lists the antiques that may be exchanged and stores the tapped one in chipManager.ChipConvertId.
 * A caller passes a callback to choose, which keeps it and opens the panel; it runs once the panel
 * has closed, so the caller can redraw with the new choice.
 */
import { ManagerBase, UIStage } from '#game';
import { gudongxuanzeUI } from '#views';
import type { Antique } from './neighbours';
import { neighbours } from './neighbours';

/** Chooses the antique that is given. */
export class ChipConvertBag extends ManagerBase<gudongxuanzeUI> {
  private _done: () => void = () => {};
  private _antiques: readonly Antique[] = [];

  constructor() {
    super(gudongxuanzeUI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  choose(done: () => void): void {
    this._done = done;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // A tap is stored at once, so btnSure only has to close. Index -1 finds no antique and leaves
    // the choice as it is.
    this._ui.listChip.on('select', this, (index: number) => {
      const antique = this._antiques[index];
      if (antique && neighbours.chipManager) neighbours.chipManager.ChipConvertId = Number(antique.chipInfo.onlyid);
    });
    this._ui.btnSure.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { listChip } = this._ui;
    const { chipManager } = neighbours;
    this._antiques = chipManager?.canConvertBag() ?? [];
    // Cleared before the rows change, so that an old index never stands for a row of the new list.
    listChip.selectedIndex = -1;
    listChip.array = this._antiques;
    listChip.selectedIndex = this._antiques.findIndex(
      ({ chipInfo }) => Number(chipInfo.onlyid) === chipManager?.ChipConvertId,
    );
  }

  protected override afterClose(): void {
    this._done();
  }
}

/*
 * Lists the player's fights from records that the championship manager hands over; it asks for
 * nothing itself.
 */
import { ManagerBase, UIStage } from '#game';
import type { pbCLPlayerRec } from '#netData';
import { chapionship4UI } from '#views';

/** The player's own fights in the championship. */
export class ChapionReportPanel extends ManagerBase<chapionship4UI> {
  private _records: readonly pbCLPlayerRec[] = [];

  constructor() {
    super(chapionship4UI);
  }

  showPanel(records: readonly pbCLPlayerRec[]): void {
    this._records = records;
    // An open panel gets no afterOpen, so new records are rendered at once; a closed one renders
    // them when it opens.
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    this._ui.listRecord.array = [...this._records];
  }
}

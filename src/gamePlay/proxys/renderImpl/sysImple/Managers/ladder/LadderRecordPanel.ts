import { ManagerBase, UIStage } from '#game';
import type { pbTiantiRecords } from '#netData';
import { tianti2UI } from '#views';

/** The player's challenges on the ladder, and those of others against them. */
export class LadderRecordPanel extends ManagerBase<tianti2UI> {
  private _records: readonly pbTiantiRecords[] = [];

  constructor() {
    super(tianti2UI);
  }

  showPanel(records: readonly pbTiantiRecords[]): void {
    this._records = records;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.listRecord.array = [...this._records].sort((a, b) => b.thetime - a.thetime);
  }
}

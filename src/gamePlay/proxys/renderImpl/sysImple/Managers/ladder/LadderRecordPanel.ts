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

  protected override initManager(): void {
    // Somebody comes while they are read.
    this.followOpen({ '31.25': ({ records }) => this._show(records) });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._show(this._records);
  }

  private _show(records: readonly pbTiantiRecords[]): void {
    this._records = records;
    this._ui.listRecord.array = [...records].sort((a, b) => b.thetime - a.thetime);
  }
}

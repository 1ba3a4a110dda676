/*
 * Lists beast records in groups, as recordEntries arranges them by the levels of the event.
 * openPanel stores the records and opens the panel, and afterOpen draws them; refreshRecords
 * stores newer ones and redraws when the panel is open. Both paths end in renderPanel, which
 * builds the whole list anew.
 */
import type { pbNianMonsterRecord } from '#netData';
import { kuafuboss2UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { NianMonsterTools } from './NianMonsterTools';
import { recordEntries } from './recordEntries';

/** Who has driven beasts away, and who has hurt them most. */
export class NianMonsterRecordPanel extends ManagerBase<kuafuboss2UI> {
  private _records: readonly pbNianMonsterRecord[] = [];

  constructor() {
    super(kuafuboss2UI);
  }

  get type(): number {
    return NianMonsterTools.Type.NIANMONSTER;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  openPanel(records: readonly pbNianMonsterRecord[]): void {
    this._records = records;
    this.openMe();
  }

  /** Another beast was driven away. */
  refreshRecords(records: readonly pbNianMonsterRecord[]): void {
    this._records = records;
    if (this.isOpen) this.renderPanel();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    // Copies carry the event type along, which each row needs to look up its beast; the stored
    // records stay unchanged.
    const records = this._records.map((record) => ({ ...record, varType: this.type }));
    this._ui.listRecord.array = recordEntries(NianMonsterTools.queryDamageTpls(this.type), records);
  }
}

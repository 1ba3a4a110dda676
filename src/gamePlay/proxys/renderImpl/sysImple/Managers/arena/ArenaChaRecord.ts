/*
 * Shows a list of arena fights, newest first. `showPanel` stores the records before anything is
 * drawn, as `afterOpen` fills the list from them.
 */
import { ManagerBase, UIStage, UITools } from '#game';
import type { pbRaceFightSave } from '#netData';
import { PK1UI } from '#views';

/** The player's challenges, and those of others against them. */
export class ArenaChaRecord extends ManagerBase<PK1UI> {
  private _records: pbRaceFightSave = { infos: [] };

  constructor() {
    super(PK1UI);
  }

  get recordArr(): pbRaceFightSave {
    return this._records;
  }

  showPanel(records: pbRaceFightSave): void {
    this._records = records;
    // A panel that is already open is just filled again.
    if (this.isOpen) this.afterOpen();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listRecord, this._ui.imgNext, null, true);
  }

  protected override afterOpen(): void {
    // Sorting works in place, so a copy keeps the received order intact. Times 5, 9, 7 are shown
    // as 9, 7, 5.
    this._ui.listRecord.array = [...this._records.infos].sort((a, b) => b.thetime - a.thetime);
  }
}

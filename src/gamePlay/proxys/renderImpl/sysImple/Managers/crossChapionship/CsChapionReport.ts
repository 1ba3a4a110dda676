import type { stCrsChampionLog } from '#netData';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { kuafuguanjunsai3UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

/** The player's own fights between servers, the latest first. */
export class CsChapionReport extends ManagerBase<kuafuguanjunsai3UI> {
  private _records: readonly stCrsChampionLog[] = [];

  constructor() {
    super(kuafuguanjunsai3UI);
  }

  showPanel(records: readonly stCrsChampionLog[]): void {
    this._records = records.toSorted((a, b) => b.stage - a.stage || b.round - a.round);
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    const { imgNext, listRecord } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listRecord, imgNext, null, true);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    this._ui.listRecord.array = [...this._records];
    this._ui.imgNull.visible = !this._records.length;
  }
}

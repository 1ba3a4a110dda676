/*
 * Lists every quality of one event's box. `showPanel` has to store the id before it opens the
 * window, because `afterOpen` looks the rows up by it.
 */
import { ManagerBase, UIStage } from '#game';
import { fengshenbox3UI } from '#views';
import { FengshenBoxTpl } from './FengshenBoxTpl';

/** What a box can hold in each quality. */
export class FenShenBoxPreview extends ManagerBase<fengshenbox3UI> {
  private _mainId = 0;

  constructor() {
    super(fengshenbox3UI);
  }

  showPanel(mainId: number): void {
    this._mainId = mainId;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.boxList.array = [...FengshenBoxTpl.getArrByMainID(this._mainId)];
  }
}

/*
 * Lists the floors that showMe is given; they are stored before opening because afterOpen fills
 * the list from them.
 */
import { ManagerBase, UIStage } from '#game';
import { shenyuanhuilang1UI } from '#views';
import type { AbysmFloor } from './AbysmStageCell';

/** All floors of the corridor. */
export class AbysmStagePanel extends ManagerBase<shenyuanhuilang1UI> {
  private _floors: readonly AbysmFloor[] = [];

  constructor() {
    super(shenyuanhuilang1UI);
  }

  showMe(floors: readonly Omit<AbysmFloor, 'close'>[]): void {
    // Adds the close action here, so that a cell can shut the panel without knowing it.
    this._floors = floors.map((floor) => ({ ...floor, close: () => this.closeMe() }));
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listStage.array = this._floors;
    this._ui.listStage.scrollTo(0);
  }
}

import { ManagerBase, UIStage } from '#game';
import { gudongmojin1UI } from '#views';
import { CurioLibTpl } from './CurioLibTpl';

/** All curios that the hunt can bring, by size. */
export class CurioLibPanel extends ManagerBase<gudongmojin1UI> {
  constructor() {
    super(gudongmojin1UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabQua.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._ui.tabQua.selectedIndex = 0;
    this._render();
  }

  /** The first tab has all, the others a size each. */
  private _render(): void {
    const tab = this._ui.tabQua.selectedIndex;
    this._ui.listItem.array = CurioLibTpl.all
      .filter(({ type }) => tab === 0 || type === tab - 1)
      .toSorted((a, b) => a.type - b.type)
      .map(({ id }) => ({ dwBaseId: id, dwCount: 1 }));
  }
}

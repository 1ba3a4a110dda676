/*
 * Opens a window with a list of items, which `open` keeps for `afterOpen` to show.
 */
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { jinlizi3UI } from '#views';
import { ManagerBase } from '../../ManagerBase';

/** Shows what something holds. */
export class KoiPreview extends ManagerBase<jinlizi3UI> {
  private _items: readonly ItemEntry[] = [];

  constructor() {
    super(jinlizi3UI);
  }

  open(data: readonly ItemEntry[]): void {
    // Set before `openMe`, so that the list never shows the items of an earlier call.
    this._items = data;
    this.openMe();
  }

  protected override afterOpen(): void {
    this._ui.listReward.array = this._items;
  }
}

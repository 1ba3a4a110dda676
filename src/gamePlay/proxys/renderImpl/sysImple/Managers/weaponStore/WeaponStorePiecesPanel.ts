/*
 * Lists the player's pieces from the last sync. openPanel either opens the panel or, with refresh,
 * only draws it anew.
 */
import { ItemTpl, ManagerBase, UIStage } from '#game';
import type { pbSyncShenbing } from '#netData';
import { suipianbeibaoUI } from '#views';

/**
 * An item that isn't in the table sorts as quality 0.
 */
const qualityOf = (item: number): number => ItemTpl.queryByID(item)?.quality ?? 0;

/** The pieces of divine weapons that the player has. */
export class WeaponStorePiecesPanel extends ManagerBase<suipianbeibaoUI> {
  private _info: pbSyncShenbing | null = null;

  constructor() {
    super(suipianbeibaoUI);
  }

  openPanel(info: pbSyncShenbing | null, refresh = false): void {
    this._info = info;
    // With refresh a closed panel stays closed, as _render then returns.
    if (refresh) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    if (!this.isOpen) return;
    // Best quality first, and within one the lower item id. toSorted copies, so the sync message
    // keeps its order.
    this._ui.listItem.array = (this._info?.suipian ?? []).toSorted(
      (a, b) => qualityOf(b.itemid) - qualityOf(a.itemid) || a.itemid - b.itemid,
    );
  }
}

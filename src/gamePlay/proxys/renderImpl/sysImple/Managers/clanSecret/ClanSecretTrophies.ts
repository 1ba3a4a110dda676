/*
 * Shows what one boss leaves in two lists. The row must be kept before the page opens, because
 * both lists are filled from it afterwards; without a row both are empty.
 */
import { ManagerBase, UIStage } from '#game';
import { guildboss5UI } from '#views';
import type { ClanSecretBossTpl } from './ClanSecretBossTpl';

/** What a fallen boss leaves: for all who fought, and for some. */
export class ClanSecretTrophies extends ManagerBase<guildboss5UI> {
  private _row: ClanSecretBossTpl | null = null;

  constructor() {
    super(guildboss5UI);
  }

  protected override initManager(): void {
    this.followOpen({ '6.1': this.closeMe });
  }

  open(row: ClanSecretBossTpl): void {
    this._row = row;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    // Cells take an object with the item under its own key, so items are wrapped.
    this._ui.listTrophies.array = (this._row?.rwd ?? []).map((item) => ({ item }));
    this._ui.listRandomTrophies.array = (this._row?.randRwds ?? []).map((item) => ({ item }));
  }
}

/*
 * Lists each row of the trade table as a trade. The trades are built in initPanel and handed to
 * the list on opening; a change in the bag while it is open refreshes the list without building
 * them again.
 */
import { ManagerBase, TplTable, UIStage } from '#game';
import { zhanlingduihuanUI } from '#views';
import type { PetTrade } from './PetChange';
import { tradeOf } from './PetChange';
import { PetChangeTpl } from './PetChangeTpl';

/** Exchanges pieces of pets. */
export class PetChangePanel extends ManagerBase<zhanlingduihuanUI> {
  private _trades: readonly PetTrade[] = [];

  constructor() {
    super(zhanlingduihuanUI);
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: () => this._ui.listChange.refresh() });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._trades = TplTable.getTbl(PetChangeTpl).getAll().map(tradeOf);
  }

  protected override afterOpen(): void {
    this._ui.listChange.array = this._trades;
  }
}

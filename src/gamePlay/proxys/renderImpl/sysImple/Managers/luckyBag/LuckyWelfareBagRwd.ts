/*
 * Lists the possible finds of one row at a time, with a tab for each row. open stores the rows and
 * the wanted one before the window opens, and afterOpen draws from them.
 */
import { drawnPrizes, ManagerBase, NetUtils, UIStage } from '#game';
import { fudai1UI } from '#views';
import type { LuckyWelfareBagTpl } from './LuckyWelfareBagTpl';

/** What can be in the bags of each row, and how often. */
export class LuckyWelfareBagRwd extends ManagerBase<fudai1UI> {
  private _tplArr: readonly LuckyWelfareBagTpl[] = [];
  private _floor = 1;

  constructor() {
    super(fudai1UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  open(floors: readonly LuckyWelfareBagTpl[], floor = 1): void {
    this._tplArr = floors;
    this._floor = floor;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabWishType.on('select', this, this.onTabWishTypeHander);
  }

  protected override afterOpen(): void {
    const { tabWishType } = this._ui;
    // The layout has a fixed set of tabs; those beyond the number of rows are hidden.
    for (const [i, tab] of tabWishType.items.entries()) tab.visible = i < this._tplArr.length;
    // Rows count from 1 and tabs from 0, so row 3 selects tab 2.
    tabWishType.selectedIndex = this._floor - 1;
    // Called directly so that the list is filled even if the selected tab did not change.
    this.onTabWishTypeHander(tabWishType.selectedIndex);
  }

  onTabWishTypeHander(tab: number): void {
    const floor = this._tplArr[tab];
    this._ui.listRwd.array = drawnPrizes(floor?.rewards ?? []);
    // A tab without a row shows an empty list, and the rows and the tab are reported as an error.
    if (floor) return;
    const rows = JSON.stringify(this._tplArr);
    NetUtils.submitErrorInfo(['LuckyWelfareBagRwd.onTabWishTypeHander', `_tplArr${rows}`, `tabIdx${tab}`].join('\n'));
  }
}

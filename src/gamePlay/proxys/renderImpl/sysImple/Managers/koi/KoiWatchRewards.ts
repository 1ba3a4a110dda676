/*
 * Shows the prizes of all days in a dialog, a row for each template it is handed.
 */
import type { ActivitySubTpl } from '#game';
import { ItemTool, ManagerBase, namedTier, StrTools, UIStage } from '#game';
import { jinlizi2UI } from '#views';

const ROUND = 680; // 第&0&期

/** The prizes of all days. */
export class KoiWatchRewards extends ManagerBase<jinlizi2UI> {
  private _rows: readonly ActivitySubTpl[] = [];

  constructor() {
    super(jinlizi2UI);
  }

  show(rows: readonly ActivitySubTpl[]): void {
    // Stored before opening, because afterOpen reads the rows.
    this._rows = rows;
    this.openMe();
  }

  protected override initManager(): void {
    // Closes on the same message as the list of winners.
    this.follow({ '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.listRounds.array = this._rows.map(({ rwd0, subID }) =>
      namedTier(StrTools.getLocalText(ROUND, [subID]), ItemTool.splitAsItems(rwd0)),
    );
  }
}

/*
 * Lists the lots that the player owns enough of to give. While open, it is drawn again after each
 * bag update and each answer to a put.
 */
import { ManagerBase, TplTable, UIStage } from '#game';
import { guild122UI } from '#views';
import { ClanTreasuryTpl } from './ClanTreasuryTpl';

/** What of the player's things the treasury would take. */
export class ClanTreasuryGivePanel extends ManagerBase<guild122UI> {
  constructor() {
    super(guild122UI);
  }

  protected override initManager(): void {
    this.follow({ '6.1': this.closeMe });
    this.followOpen({ itemCmdUpdateBagItem: this.renderPanel, '6.125': this.renderPanel });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    const lots = TplTable.getTbl(ClanTreasuryTpl).getFlattenList();
    // Only whole lots count: for a lot of 10, owning 9 leaves it out.
    this._ui.listGive.array = lots.filter(({ spare, treasuryItemCnt }) => spare >= treasuryItemCnt);
  }
}

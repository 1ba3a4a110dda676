import { ManagerBase, SendMsgTools } from '#game';
import type { Observed } from './ObsCus';
import { PartnerPanel } from './PartnerPanel';

/** Shows the player that was asked for. */
export class PlayerInterMenu extends ManagerBase {
  protected override initManager(): void {
    this.follow({ '2.17': this._show });
  }

  private _show({ displayInfo, errorcode }: Observed): void {
    if (errorcode === 0 && displayInfo) PartnerPanel.getMe().showPanel({ displayInfo });
    else SendMsgTools.msgByOper('2.17', errorcode || 1);
  }
}

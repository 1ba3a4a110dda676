/*
 * Lists the VIP levels with their one-time rewards, beside the player's progress, all read from
 * vipManager at each draw. It redraws on vipLevChange, which that manager also sends when just the
 * claims are new.
 */
import { ManagerBase, SysRef, TplTable, UIStage, UITools, VIPTpl } from '#game';
import { viptequan1UI } from '#views';

/** What each VIP level gives once. */
export class VipNewGiftManager extends ManagerBase<viptequan1UI> {
  constructor() {
    super(viptequan1UI);
  }

  protected override initManager(): void {
    this.followOpen({ vipLevChange: this._render });
  }

  showMe(): void {
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listRwds, this._ui.imgTipDown, null, true);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    // Unclaimed gives 0 and claimed 1, so claimed ones sink to the end; the sort is stable, and
    // each group keeps the table's order.
    const isTaken = ({ level }: VIPTpl): number => Number(SysRef.vipManager.hasClaimed(level));
    this._ui.vipFace.dataSource = SysRef.vipManager.state;
    this._ui.listRwds.array = TplTable.getTbl(VIPTpl)
      .getAll()
      .toSorted((a, b) => isTaken(a) - isTaken(b));
  }
}

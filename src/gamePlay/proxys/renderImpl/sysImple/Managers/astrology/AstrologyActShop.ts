import { ActivitySubTpl, EventShop, QueryTools } from '#game';

/** Star dust for which the shop has something good. */
const ENOUGH = 100;

/** Where star dust is exchanged. */
export class AstrologyActShop extends EventShop {
  protected override initManager(): void {
    super.initManager();
    this.follow({ itemCmdUpdateBagItem: this.checkTip });
  }

  /** An item. */
  get dust(): number {
    const entry = this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE);
    return ActivitySubTpl.queryByMainID(entry?.mainID ?? 0)[0]?.param4 ?? 0;
  }

  getRDTip(): boolean {
    return QueryTools.getItemCountByID(this.dust) >= ENOUGH;
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.getRDTip());
  }
}

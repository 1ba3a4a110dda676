import type { ActFrameManager, RmbTpl } from '#game';
import { ActivityGiftListPanel, isChained, RmbTpl as Packs, packsLeft, SysRef, TplTable } from '#game';
import { liansuolibaoUI } from '#views';

/** A chain of packs: each lets go of the next, and every other one is free. */
export class KeepSpendingManager extends ActivityGiftListPanel {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, liansuolibaoUI);
  }

  protected override get packs(): readonly RmbTpl[] {
    const entry = `${this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE)?.mainID}`;
    return TplTable.getTbl(Packs)
      .getFlattenList()
      .filter(({ mainIDs }) => mainIDs === entry)
      .sort((a, b) => a.order - b.order);
  }

  /** A free one can be taken now. */
  getRed(): boolean {
    return this.packs.some(
      (pack) => packsLeft(pack) > 0 && !isChained(pack) && SysRef.activityMan.getRechargeTip(pack.id),
    );
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.getRed());
  }

  override refreshData(): void {
    super.refreshData();
    this.Master.freshBottomViewRed();
  }
}

/*
 * Extends the attribute cell with a tap that opens the shared tip at the cell's own origin.
 */
import { AttrCell, SysRef } from '#game';

/** An attribute. A tap explains it. */
export class KnownAttrCell extends AttrCell {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      if (this.dataSource) SysRef.attrTipManager.showAttrTip(this.dataSource, this.localToGlobal(0, 0));
    });
  }
}

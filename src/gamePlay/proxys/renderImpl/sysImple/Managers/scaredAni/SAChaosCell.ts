import { Box } from '#engine';
import { StrTools, SysRef } from '#game';

/** An offering, and how many of it there are. */
export interface Offering {
  readonly item: number;
  readonly num: number;
}
const COUNT = 963; // ×&0&

export class SAChaosCell extends Box<Offering> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      if (this.dataSource) SysRef.sacredAniManager.chooseOffering(this.dataSource.item);
    });
  }

  override get dataSource(): Offering | null {
    return super.dataSource;
  }
  override set dataSource(offering: Offering | null) {
    super.dataSource = offering;
    if (!offering) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = { dwBaseId: offering.item, dwCount: 1 };
    this.nodes.labNum.text = StrTools.getLocalText(COUNT, [offering.num]);
    this.nodes.chosen.visible = SysRef.sacredAniManager.costItemId === offering.item;
  }
}

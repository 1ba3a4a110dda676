import { Box, Rectangle } from '#engine';
import { MyLogicData, SysRef } from '#game';
import type { DomainTypeTpl } from './DomainTypeTpl';

const STRETCHES = [-230, -620];

/** An area to choose: what it asks of those who come for the first time. */
export class DomainTypeCell extends Box<DomainTypeTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.place.clip = new Rectangle(0, 0, this.width, this.height);
  }

  override set dataSource(area: DomainTypeTpl) {
    super.dataSource = area;
    if (!area) return;
    const isOpen = SysRef.domainManager.isUnlocked(area.id);
    const picture = this.nodes.place.nodes.imgBg;
    picture.skin = `ui/common/${area.res}`;
    picture.gray = !isOpen;
    // Both areas lie on one ground: each shows a stretch of its own.
    picture.y = STRETCHES[area.id % STRETCHES.length];
    this.nodes.labName.text = area.name;
    this.nodes.labDesc.text = area.desc;
    this.nodes.lock.visible = !isOpen;
    const isGrown = MyLogicData.getLevel() >= area.reqLev;
    this.nodes.labNeed.text = isOpen ? '' : isGrown ? `主阵容战力达到${area.reqCP}` : `守钟人达到${area.reqLev}级`;
  }
}

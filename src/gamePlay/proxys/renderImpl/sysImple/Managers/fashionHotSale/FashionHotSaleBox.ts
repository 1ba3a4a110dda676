import { Box } from '#engine';
import type { ItemRecord } from '#game';
import { SysRef } from '#game';

/** A skin on sale: its item, and whether something waits with it. */
export interface HotFashion {
  readonly item: ItemRecord;
  readonly tip: boolean;
}

/** A skin in the list: the chosen one is marked. */
export class FashionHotSaleBox extends Box<HotFashion> {
  override set dataSource(fashion: HotFashion) {
    super.dataSource = fashion;
    if (!fashion) return;
    const { item, tip } = fashion;
    this.nodes.ctn.dataSource = item;
    this.nodes.name.text = item.baseInfo?.name ?? '';
    this.nodes.red.visible = tip;
    this.setIsShow(SysRef.fashionHotSaleMan.getSelectFashionId());
  }

  setIsShow(itemId: number): void {
    this.nodes.isShow.visible = this.dataSource?.item.dwBaseId === itemId;
  }
}

import { Box, Label } from '#engine';
import type { ItemRecord } from '#game';
import { IconGrid, SysRef } from '#game';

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
    this.getChildByName('ctn', IconGrid)!.dataSource = item;
    this.getChildByName('name', Label)!.text = item.baseInfo?.name ?? '';
    this.getChildByName('red')!.visible = tip;
    this.setIsShow(SysRef.fashionHotSaleMan.getSelectFashionId());
  }

  setIsShow(itemId: number): void {
    this.getChildByName('isShow')!.visible = this.dataSource?.item.dwBaseId === itemId;
  }
}

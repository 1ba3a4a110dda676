/*
 * Draws a piece of the bag with a mark if it is chosen. The cell keeps no choice of its own, so a
 * change shows only once the list gets new rows.
 */
import { Box } from '#engine';
import type { GridItem } from '#game';
import { IconGrid } from '#game';

/** A piece that could go into the furnace. */
export interface Material {
  readonly item: GridItem;
  readonly isChosen: boolean;
}

export class MaterialCell extends Box<Material> {
  override set dataSource(material: Material) {
    super.dataSource = material;
    if (!material) return;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.canOperate = false;
    icon.dataSource = material.item;
    this.getChildByName('chosen')!.visible = material.isChosen;
  }
}

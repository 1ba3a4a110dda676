import type { Gain } from '#game';
import { ItemGetBox, ItemTpl, QualityType } from '#game';

/** Something that a battle has brought, with its name in the colour of its quality. */
export class GainCell extends ItemGetBox {
  override set dataSource(gain: Gain) {
    super.dataSource = gain;
    const quality = ItemTpl.queryByID(gain.dwBaseId)?.quality ?? 0;
    this.nodes.name.color = QualityType.getPaleColor(quality);
  }
}

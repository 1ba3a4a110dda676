import { Box } from '#engine';
import { AttrType } from '#game';
import type { EmblemAttr } from '../RelicEmblemManager';

/** An attribute of an emblem, on its way to the highest value for now. */
export class EmblemAttrCell extends Box<EmblemAttr> {
  override set dataSource(attr: EmblemAttr | null) {
    super.dataSource = attr;
    if (!attr) return;
    const { max, type, value } = attr;
    this.nodes.labName.text = AttrType.toName(type, false);
    this.nodes.labAttr.text = `${AttrType.toStr(type, value)}/${AttrType.toStr(type, max)}`;
    this.nodes.bar.value = value / max || 0;
  }
}

import { Box } from '#engine';
import type { PetAttrGroup } from './petAttrs';

const FOOT = 14;

/** A group of attributes below its title, as high as it is long. */
export class PetAttrBox extends Box<PetAttrGroup> {
  override set dataSource(group: PetAttrGroup | null) {
    super.dataSource = group;
    if (!group) return;
    this.nodes.labtype.text = group.typeName;
    const list = this.nodes.listAttr;
    list.array = group.attrList;
    list.height = group.attrList.length * list.cellHeight;
    this.height = list.y + list.height + FOOT;
  }
}

import { Box, Label } from '#engine';
import type { ShownPetAttr } from './petAttrs';

/** An attribute of a pet, and where it comes from. */
export class PetAttrCell extends Box<ShownPetAttr> {
  override set dataSource(attr: ShownPetAttr | null) {
    super.dataSource = attr;
    if (!attr) return;
    const texts = { labName: attr.name, labAttr: attr.value, labPercentage: attr.percentag };
    for (const [name, text] of Object.entries(texts)) {
      const label = this.getChildByName(name, Label)!;
      label.text = text;
      label.visible = text !== '';
    }
  }
}

/*
 * Fills three labels from an attribute and hides those without text.
 */
import { Box } from '#engine';
import type { ShownPetAttr } from './petAttrs';

/** An attribute of a pet, and where it comes from. */
export class PetAttrCell extends Box<ShownPetAttr> {
  override set dataSource(attr: ShownPetAttr | null) {
    super.dataSource = attr;
    if (!attr) return;
    const { labAttr, labName, labPercentage } = this.nodes;
    for (const [label, text] of [
      [labName, attr.name],
      [labAttr, attr.value],
      [labPercentage, attr.percentag],
    ] as const) {
      label.text = text;
      // Set both ways, so that a label hidden for an earlier attribute comes back when the cell is
      // reused.
      label.visible = text !== '';
    }
  }
}

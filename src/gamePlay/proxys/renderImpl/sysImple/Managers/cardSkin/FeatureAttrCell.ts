/*
 * Fills one line of a skin's attributes with the name and the value behind a plus sign.
 */
import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType } from '#game';

/** What a skin gives. */
export class FeatureAttrCell extends Box<AttrPair & { readonly showSep?: boolean }> {
  override set dataSource(attr: AttrPair & { readonly showSep?: boolean }) {
    super.dataSource = attr;
    if (!attr) return;
    this.nodes.labName.text = AttrType.toName(attr.type, false, true);
    this.nodes.labAttr.text = `+${AttrType.toStr(attr.type, attr.value)}`;
    const line = this.nodes.imgSep;
    // The separator is optional in the layout, and an attribute that doesn't ask for it hides it.
    if (line) line.visible = !!attr.showSep;
  }
}

/*
 * Shows a charm's icon with one line of text, for charms on the diviners' table as well as in the
 * bag.
 */
import { Box } from '#engine';
import type { Charm } from './Charm';
import { colorOf } from './Charm';

/** A charm in a list. */
interface ShownCharm {
  readonly charm: Charm;
  /** The hero that wears it. */
  readonly wearer: string;
}

export class CharmCell extends Box<ShownCharm> {
  override set dataSource(shown: ShownCharm) {
    super.dataSource = shown;
    if (!shown) return;
    const { charm, wearer } = shown;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = charm;
    const name = this.nodes.name;
    // An empty `wearer` means that no hero wears it; then the charm's own name stands there, in
    // the color of its quality.
    name.text = wearer || charm.row.name;
    name.color = wearer ? '#147558' : colorOf(charm);
  }
}

/*
 * Shows a pack's name and goods; a null pack leaves the nodes as they were.
 */
import { Box } from '#engine';
import type { ChoicenessTpl } from './ChoicenessTpl';

/** What another day of the week brings. */
export class DayPackCell extends Box<ChoicenessTpl> {
  override set dataSource(pack: ChoicenessTpl | null) {
    super.dataSource = pack;
    if (!pack) return;
    this.nodes.labName.text = pack.name;
    this.nodes.listGift.array = [...pack.goods];
  }

  /**
   * A class that overrides just the setter would read as undefined, so the getter is passed on
   * too.
   */
  override get dataSource(): ChoicenessTpl | null {
    return super.dataSource;
  }
}

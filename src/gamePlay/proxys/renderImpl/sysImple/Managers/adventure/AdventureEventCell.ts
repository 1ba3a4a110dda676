import { Box } from '#engine';
import type { AdventureEventTpl } from './AdventureEventTpl';

/** A kind of thing that stones hold. */
export class AdventureEventCell extends Box<AdventureEventTpl> {
  override set dataSource(row: AdventureEventTpl) {
    super.dataSource = row;
    if (!row) return;
    this.nodes.icon.skin = `icon/${row.img}.png`;
    this.nodes.desc.text = row.desc;
  }
}

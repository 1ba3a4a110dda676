import { Box, Label, Picture } from '#engine';
import type { AdventureEventTpl } from './AdventureEventTpl';

/** A kind of thing that stones hold. */
export class AdventureEventCell extends Box<AdventureEventTpl> {
  override set dataSource(row: AdventureEventTpl) {
    super.dataSource = row;
    if (!row) return;
    this.getChildByName('icon', Picture)!.skin = `icon/${row.img}.png`;
    this.getChildByName('desc', Label)!.text = row.desc;
  }
}

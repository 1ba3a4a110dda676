import { Box } from '#engine';
import type { Foe } from './Foe';

/** A guard who could be sent away. */
export class FRiftExpelCell extends Box<Foe> {
  override set dataSource(foe: Foe) {
    super.dataSource = foe;
    if (!foe) return;
    this.nodes.imgFoe.skin = `icon/${foe.borderRes}`;
    this.nodes.labName.text = foe.tpl.name;
  }
}

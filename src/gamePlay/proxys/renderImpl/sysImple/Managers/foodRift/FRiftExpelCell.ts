import { Box, Label, Picture } from '#engine';
import type { Foe } from './Foe';

/** A guard who could be sent away. */
export class FRiftExpelCell extends Box<Foe> {
  override set dataSource(foe: Foe) {
    super.dataSource = foe;
    if (!foe) return;
    this.getChildByName('imgFoe', Picture)!.skin = `icon/${foe.borderRes}`;
    this.getChildByName('labName', Label)!.text = foe.tpl.name;
  }
}

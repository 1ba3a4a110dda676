import { Box } from '#engine';
import type { Foe } from './Foe';

/** Name and life of somebody who stands on the floor. */
export class FRiftFoeCard extends Box<Foe> {
  override set dataSource(foe: Foe) {
    super.dataSource = foe;
    if (!foe) return;
    const bar = this.nodes.progHP;
    bar.value = foe.life;
    bar.visible = foe.life > 0;
    this.nodes.labName.text = foe.tpl.name;
    this.nodes.imgAwake.visible = foe.life <= 0;
  }
}

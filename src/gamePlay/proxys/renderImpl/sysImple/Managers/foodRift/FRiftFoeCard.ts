import { Box, Label, ProgressBar } from '#engine';
import type { Foe } from './Foe';

/** Name and life of somebody who stands on the floor. */
export class FRiftFoeCard extends Box<Foe> {
  override set dataSource(foe: Foe) {
    super.dataSource = foe;
    if (!foe) return;
    const bar = this.getChildByName('progHP', ProgressBar)!;
    bar.value = foe.life;
    bar.visible = foe.life > 0;
    this.getChildByName('labName', Label)!.text = foe.tpl.name;
    this.getChildByName('imgAwake')!.visible = foe.life <= 0;
  }
}

import { Box } from '#engine';
import type { ThreeRealmsFortTpl } from '#game';

/** The sign of a fort on the round map. */
export class SmallFort extends Box<ThreeRealmsFortTpl> {
  override set dataSource(tpl: ThreeRealmsFortTpl) {
    super.dataSource = tpl;
    if (!tpl) return;
    const [x, y] = tpl.miniPos;
    Object.assign(this, { x: x - this.width / 2, y: y - this.height / 2 });
  }
}

import { Box } from '#engine';
import { ViewSwitcher } from '#src/script/ViewSwitcher';
import type { PetTpl } from './PetTpl';

/** Stars from which on they have a ground of their own. */
const GROUNDED = 10;
/** Pets of so many stars show none. */
const HIGHEST = 13;
const STAR = { height: 20, space: -4, width: 20 };

/** A pet's picture in the frame of its quality, with its stars. */
export class PetFace<T extends PetTpl = PetTpl> extends Box<T> {
  override get dataSource(): T | null {
    return super.dataSource;
  }
  override set dataSource(pet: T | null) {
    super.dataSource = pet;
    if (pet) this.render(pet);
  }

  protected render({ headIcon, quality, star }: T): void {
    this.nodes.ctn.getComponent(ViewSwitcher)?.changeView(`${quality}`);
    this.nodes.icon.resID = `${headIcon}.png`;
    const ground = this.nodes.boxStarBg;
    if (ground) ground.visible = star >= GROUNDED;
    if (star >= GROUNDED && star < HIGHEST) ground?.getComponent(ViewSwitcher)?.changeView('-1');
    const row = this.nodes.star;
    row.visible = star < HIGHEST;
    row.render(star, { ...STAR, room: this.width });
  }
}

import type { ShownPet } from '#game';
import { PetGrid, UITools } from '#game';
import { PetOptionalTpl } from './PetOptionalTpl';

/** From so many stars on a pet has a frame of its own. */
const FRAMED = 10;
/** From so many stars on the frame is finer. */
const FINEST = 13;

/** A pet that can be wished for. */
export class PetOptionalGrid extends PetGrid {
  protected override render(pet: ShownPet): void {
    super.render(pet);
    // Whoever doesn't have it yet wants to see it all the more.
    this.nodes.icon.gray = false;
    UITools.showViewSwitcherByName(this.nodes.boxQuaBG, `${pet.quality}`);
    const front = this.nodes.boxQuaFG;
    front.visible = pet.star >= FRAMED;
    if (pet.star < FINEST) UITools.showViewSwitcherByName(front, '-1');
    this.nodes.labName.text = PetOptionalTpl.queryByPet(pet.id)?.name ?? '';
  }
}

import { Label } from '#engine';
import type { ShownPet } from '#game';
import { EditorImg, PetGrid, UITools } from '#game';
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
    this.getChildByName('icon', EditorImg)!.gray = false;
    UITools.showViewSwitcherByName(this.getChildByName('boxQuaBG')!, `${pet.quality}`);
    const front = this.getChildByName('boxQuaFG')!;
    front.visible = pet.star >= FRAMED;
    if (pet.star < FINEST) UITools.showViewSwitcherByName(front, '-1');
    this.getChildByName('labName', Label)!.text = PetOptionalTpl.queryByPet(pet.id)?.name ?? '';
  }
}

import { Box } from '#engine';
import { ResUrls } from '#game';
import type { PetView } from './neighbours';

const FRAMES = ['white', 'green', 'blue', 'purple', 'orange', 'red'];

/** A pet's face in the frame of its quality, with its stars. */
export class PetIcon extends Box<PetView> {
  override set dataSource(pet: PetView) {
    super.dataSource = pet;
    if (!pet) return;
    this.nodes.frame.skin = `ui/kit/cell-${FRAMES[pet.quality] ?? FRAMES[0]}.png`;
    this.nodes.face.skin = ResUrls.getMe().getFullResUrl('icon', `${pet.headIcon}.png`) ?? '';
    this.nodes.star.text = `${pet.star}星`;
  }
}

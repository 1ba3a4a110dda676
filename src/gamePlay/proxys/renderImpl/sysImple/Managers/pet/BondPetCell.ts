import { Box, Label } from '#engine';
import type { BondPet } from './bondState';
import { PetFace } from './PetFace';

/** A pet that a bond needs: grey as long as the player lacks it. */
export class BondPetCell extends Box<BondPet> {
  override set dataSource(pet: BondPet | null) {
    super.dataSource = pet;
    if (!pet) return;
    const { curStar, tpl } = pet;
    const face = this.getChildByName('face', PetFace)!;
    face.dataSource = tpl;
    face.gray = curStar === 0;
    face.getChildByName('star')!.visible = false;
    this.getChildByName('labStar', Label)!.text = curStar ? `${curStar}星` : '未激活';
  }
}

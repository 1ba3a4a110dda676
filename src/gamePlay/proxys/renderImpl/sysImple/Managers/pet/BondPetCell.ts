import { Box } from '#engine';
import type { BondPet } from './bondState';

/** A pet that a bond needs: grey as long as the player lacks it. */
export class BondPetCell extends Box<BondPet> {
  override set dataSource(pet: BondPet | null) {
    super.dataSource = pet;
    if (!pet) return;
    const { curStar, tpl } = pet;
    const face = this.nodes.face;
    face.dataSource = tpl;
    face.gray = curStar === 0;
    face.nodes.star.visible = false;
    this.nodes.labStar.text = curStar ? `${curStar}星` : '未激活';
  }
}

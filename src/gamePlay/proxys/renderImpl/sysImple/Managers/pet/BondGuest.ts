import { Box } from '#engine';
import { ModelBox } from '#game';
import type { BondPet } from './bondState';

/** A pet that a bond needs, as it lives: grey as long as the player lacks it. */
export class BondGuest extends Box<BondPet> {
  override set dataSource(pet: BondPet | null) {
    super.dataSource = pet;
    if (!pet) return;
    const { curStar, tpl } = pet;
    this.nodes.model.getComponent(ModelBox).show(tpl.uiModel);
    this.nodes.model.gray = curStar === 0;
    this.nodes.labName.text = tpl.name;
    this.nodes.labStar.text = curStar ? `${curStar}星` : '未激活';
  }
}

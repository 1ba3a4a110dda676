/*
 * Shows what calling a pet costs and brings, and sends the request for it.
 */
import type { Raise } from '#game';
import { zhanlingjihuoUI } from '#views';
import { PetRaise, petThing, shareLines } from './PetRaise';
import type { PetTpl } from './PetTpl';
import { petSkills } from './petSkills';

/** Calls a pet that the player lacks. */
export class PetActivationManager extends PetRaise<zhanlingjihuoUI> {
  constructor() {
    super(zhanlingjihuoUI);
  }

  showMe(pet: PetTpl): void {
    this.open(pet);
  }

  protected override renderInfo(): void {
    super.renderInfo();
    this._ui.listSkill.array = petSkills(this._info);
  }

  /**
   * A pet that is still lacking has nothing to compare with, so the present side stays empty and
   * only shareLines fills the next one.
   */
  protected get raise(): Raise {
    const { _info: pet } = this;
    return {
      thing: petThing(pet),
      level: '未激活',
      next: `${pet.star}星`,
      costs: pet.actItem,
      attrs: [],
      lines: [],
      nextAttrs: [],
      nextLines: shareLines(pet),
    };
  }

  /**
   * The request names the pet by its sign, taken from the pet that showMe opened.
   */
  protected ask(): void {
    this.sendRpcNotice('13.67', { ntype: this._info.sign });
  }
}

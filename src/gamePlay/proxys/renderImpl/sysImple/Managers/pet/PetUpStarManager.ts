/*
 * Compares a pet's present star with its next one and asks the server for the raise. `open` lets
 * only unlocked pets through to the panel, `raise` describes both stars from the tables, and `ask`
 * sends the pet's sign. Nothing here changes the star itself.
 */
import type { Raise } from '#game';
import { IntroPanel, SysRef } from '#game';
import { zhanlingqianghuaUI } from '#views';
import { PetActivationManager } from './PetActivationManager';
import { PetRaise, petThing, shareLines } from './PetRaise';
import type { PetTpl } from './PetTpl';

const RULES = 1223; // 1. 消耗灵宠碎片提升星级。 2. 星级越高，属性越强，技能等级也会提升。

/** Raises a pet to its next star. One that the player lacks is called first. */
export class PetUpStarManager extends PetRaise<zhanlingqianghuaUI> {
  constructor() {
    super(zhanlingqianghuaUI);
  }

  override open(pet: PetTpl): void {
    if (pet.unlock) super.open(pet);
    else PetActivationManager.getMe().showMe(pet);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected get raise(): Raise {
    const { _info: pet } = this;
    const up = SysRef.pet.getUpStarTpl(pet.id);
    // Rows of one pet share a sign and are keyed by star, so star 2 leads to the row at 3. Without
    // a further row only the present side is returned.
    const next = up && SysRef.pet.getPetTpl(pet.sign)[pet.star + 1];
    const now = { thing: petThing(pet), level: `${pet.star}星`, attrs: [], lines: shareLines(pet) };
    if (!next) return now;
    return {
      ...now,
      next: `${next.star}星`,
      nextAttrs: [],
      nextLines: shareLines(next),
      note: up.upStarSkillTitle,
      costs: up.upStarCost,
    };
  }

  protected ask(): void {
    this.sendRpcNotice('13.70', { ntype: this._info.sign });
  }
}
